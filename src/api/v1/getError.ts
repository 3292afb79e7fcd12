import { isRecord } from '@/core/helpers/isRecord';
import { failureDialogs } from '@/core/state/outcomes/errorDialog';

/** The record of a failed operation, by what its failure carries. */
export function getError(failure: unknown) {
  const { response, request } = isRecord(failure) ? failure : { response: null, request: null };
  if (response) return { dialog: failureDialogs.server, rawError: response };
  return { dialog: request ? failureDialogs.network : failureDialogs.unexpected, rawError: failure };
}
