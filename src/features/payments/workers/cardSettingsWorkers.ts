import { actionTypes } from '@/core/state/actionTypes';
import { isError, type RequestStatus } from '@/core/state/outcomes/requestStatus';
import type { RootState } from '@/core/state/RootState';
import { read } from '@/core/state/workers/effects';
import { every, type Watcher } from '@/core/state/workers/watch';
import { texts } from '@/core/texts/texts';
import { toast } from '@/platform/toast/toast';
import { selectRemoveCardStatus, selectSaveCardStatus } from '../state/creditCardSelectors';

const tellFailure = (selectStatus: (state: RootState) => RequestStatus, text: () => string) =>
  function* () {
    const status = yield* read(selectStatus);
    if (isError(status)) toast.show(text());
  };

/** Not on the card's page: a guest who has left it would believe that the card is renamed, or gone. */
export const cardSettingsWorkers: Watcher[] = [
  every(
    [actionTypes.SAVE_CARD_SETTINGS_SUCCESS, actionTypes.SAVE_CARD_SETTINGS_FAILURE],
    tellFailure(selectSaveCardStatus, () => texts.saveCreditCardSettingsError),
  ),
  every(
    [actionTypes.REMOVE_CREDIT_CARD_SUCCESS, actionTypes.REMOVE_CREDIT_CARD_FAILURE],
    tellFailure(selectRemoveCardStatus, () => texts.removeCreditCardError),
  ),
];
