import type { RequestStatus } from '@/core/state/outcomes/requestStatus';
import { useRequestOutcome } from '@/core/state/outcomes/useRequestOutcome';
import type { RootState } from '@/core/state/RootState';
import { toast } from '@/platform/toast/toast';
import { isOnTop } from './isOnTop';
import type { ScreenProps } from './Navigator';

/** Tells how a request ended, while the guest sees this page. An outcome without a text passes in silence. */
export function useOutcomeToast(
  page: Pick<ScreenProps, 'navigator' | 'route'>,
  selectRequest: (state: RootState) => RequestStatus | { status: RequestStatus },
  { success, failure }: { success?: string; failure?: string },
) {
  const tell = (text: string | undefined) => () => text && isOnTop(page) && toast.show(text);
  useRequestOutcome(selectRequest, { onSuccess: tell(success), onFailure: tell(failure) });
}
