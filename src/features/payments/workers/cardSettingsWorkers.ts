import type { ActionOf } from '@/core/state/Actions';
import { actionTypes } from '@/core/state/actionTypes';
import { isError, type RequestStatus } from '@/core/state/outcomes/requestStatus';
import type { RootState } from '@/core/state/RootState';
import { put, read } from '@/core/state/workers/effects';
import { every, type Watcher } from '@/core/state/workers/watch';
import { texts } from '@/core/texts/texts';
import { toast } from '@/platform/toast/toast';
import { getCreditCards } from '../state/creditCardActions';
import { selectRemoveCardStatus, selectSaveCardStatus } from '../state/creditCardSelectors';

const tellFailure = (selectStatus: (state: RootState) => RequestStatus, text: () => string) =>
  function* () {
    const status = yield* read(selectStatus);
    if (isError(status)) toast.show(text());
  };

function* takeList({
  serverResponse,
}: ActionOf<'REMOVE_CREDIT_CARD_SUCCESS' | 'SAVE_CARD_SETTINGS_SUCCESS'>) {
  if (Array.isArray(serverResponse)) yield* put(getCreditCards(serverResponse));
}

/** Not on the card's page, as the guest may have left it: the lists would be old, and the failure untold. */
export const cardSettingsWorkers: Watcher[] = [
  every([actionTypes.REMOVE_CREDIT_CARD_SUCCESS, actionTypes.SAVE_CARD_SETTINGS_SUCCESS], takeList),
  every(
    [actionTypes.SAVE_CARD_SETTINGS_SUCCESS, actionTypes.SAVE_CARD_SETTINGS_FAILURE],
    tellFailure(selectSaveCardStatus, () => texts.saveCreditCardSettingsError),
  ),
  every(
    [actionTypes.REMOVE_CREDIT_CARD_SUCCESS, actionTypes.REMOVE_CREDIT_CARD_FAILURE],
    tellFailure(selectRemoveCardStatus, () => texts.removeCreditCardError),
  ),
];
