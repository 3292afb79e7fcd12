import type { RootState } from '../RootState';
import { useStoreChange } from '../useStoreChange';
import { requestFailed, requestSuccess, type RequestStatus } from './requestStatus';

type Request = RequestStatus | { status: RequestStatus };

const statusOf = (request: Request) => (typeof request === 'object' ? request.status : request);

/**
 * Runs a page's one-time reaction to a request (a toast, an alert, the next page): once when it succeeds
 * or fails, with the request as it is at that moment.
 *
 *   useRequestOutcome(selectBuyRequest, { onSuccess: goBack, onFailure: ({ error }) => … })
 */
export function useRequestOutcome<R extends Request>(
  selectRequest: (state: RootState) => R,
  { onSuccess, onFailure }: { onSuccess?: (request: R) => void; onFailure?: (request: R) => void },
) {
  useStoreChange(selectRequest, (now, before) => {
    if (requestSuccess(statusOf(before), statusOf(now))) onSuccess?.(now);
    if (requestFailed(statusOf(before), statusOf(now))) onFailure?.(now);
  });
}
