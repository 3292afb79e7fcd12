import { asyncStorage } from '@/core/helpers/storage/asyncStorage';
import { storageSet } from '@/core/helpers/storage/storageSet';
import { actionTypes } from '@/core/state/actionTypes';
import { call, read } from '@/core/state/workers/effects';
import { every, type Watcher } from '@/core/state/workers/watch';
import { selectEmailSent, selectEmailText } from '../state/signUpSelectors';

/** The device remembers where the mail went, until its link is opened: the guest may close the app for that. */
export const keepPendingAddress: Watcher[] = [
  every(actionTypes.VERIFY_EMAIL_SUCCESS, function* () {
    const address = (yield* read(selectEmailSent)) ?? (yield* read(selectEmailText));
    yield* call(storageSet, asyncStorage.VERIFIED_EMAIL_SENT, address);
  }),
];
