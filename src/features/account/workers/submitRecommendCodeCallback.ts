import { actionTypes } from '@/core/state/actionTypes';
import { every, type Watcher } from '@/core/state/workers/watch';
import { texts } from '@/core/texts/texts';
import { toast } from '@/platform/toast/toast';

const submitCodeSuccess = () => toast.show(texts.shareCodeSubmitSuccess);
const submitCodeFail = () => toast.show(texts.shareCodeSubmitFail);

/** Tells how a friend's code was taken: once, wherever it came from and whichever pages are open by then. */
export const submitRecommendCodeCallback: Watcher[] = [
  every(actionTypes.SUBMIT_RECOMMEND_CODE_SUCCESS, submitCodeSuccess),
  every(actionTypes.SUBMIT_RECOMMEND_CODE_FAILURE, submitCodeFail),
];
