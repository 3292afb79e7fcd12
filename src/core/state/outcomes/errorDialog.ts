/*
 * Keeps the one error dialog of the app as a slice: its texts, whether it shows, and the raw
 * failure behind it. A dispatched show action fills all three at once, and closing puts the slice
 * back to its first value.
 */
import type { Made } from '../Actions';
import { createRoutine, createRoutineWithPayload } from '../createType';
import type { Slice } from '../slice';

type ErrorDialog = { title: string; message: string; errorCode: string };

type ErrorDialogState = {
  showErrorDialog: boolean;
  errorDialog: ErrorDialog;
  /** The failure as it came: the server's answer, or why there was none. */
  rawError: unknown;
};

/** In English in every language: no screen shows them. */
export const failureDialogs = {
  server: { title: 'Server error', message: 'Try again', errorCode: '' },
  network: { title: 'Network error', message: 'Try again in one moment', errorCode: '' },
  unexpected: { title: 'Unexpected error', message: 'Try again in one moment', errorCode: '' },
} satisfies Record<string, ErrorDialog>;

export const showErrorDialog = createRoutineWithPayload<
  { dialog: ErrorDialog; rawError: unknown },
  'ERROR/SHOW_ERROR_DIALOG'
>('ERROR/SHOW_ERROR_DIALOG');
export const closeErrorDialog = createRoutine('ERROR/CLOSE_ERROR_DIALOG');

/**
 * Serves as first value and as the handler of closing: it ignores the state and action it is
 * handed and returns a fresh record, so no old text or failure stays behind.
 */
const initial = (): ErrorDialogState => ({
  showErrorDialog: false,
  errorDialog: { title: '', message: '', errorCode: '' },
  rawError: '',
});

export const errorDialog: Slice<ErrorDialogState> = {
  initial,
  handlers: {
    // A second failure while the dialog is open replaces the first; nothing is queued.
    [showErrorDialog.type]: (state, { payload }) => ({
      ...state,
      showErrorDialog: true,
      errorDialog: payload.dialog,
      rawError: payload.rawError,
    }),
    [closeErrorDialog.type]: initial,
  },
};

declare module '@/core/state/Actions' {
  interface Actions extends Made<typeof showErrorDialog.action | typeof closeErrorDialog.action> {}
}
