import type { AppStore } from '@/core/state/hooks';
import { texts } from '@/core/texts/texts';
import { toast } from '@/platform/toast/toast';
import { submitRecommendCode } from '../state/userReducerActions';
import { selectShareSubmitFail, selectShareSubmitSuccess } from '../state/userReducerSelectors';

/** Hands in a friend's code and tells how that went: once, however many pages that take codes are open. */
export async function handInRecommendCode({ dispatch, getState }: AppStore, code: string) {
  // The dispatch of a request action ends with its answer.
  await dispatch(submitRecommendCode(code));
  if (selectShareSubmitSuccess(getState())) toast.show(texts.shareCodeSubmitSuccess);
  else if (selectShareSubmitFail(getState())) toast.show(texts.shareCodeSubmitFail);
}
