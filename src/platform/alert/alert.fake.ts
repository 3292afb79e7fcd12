import { alertQueue, type ShownAlert } from './alertQueue';

/** The alert that is up, and what the guest does with it. */
export const fakeAlert = {
  shown: null as ShownAlert | null,
  press(text: string) {
    const button = fakeAlert.shown?.buttons.find(shown => shown.text === text);
    if (!button) throw new Error(`No alert with the button "${text}"`);
    fakeAlert.shown?.answer(button);
  },
  /** Closes it by the back key, where it lets itself be closed. */
  goBack() {
    if (fakeAlert.shown?.cancelable) fakeAlert.shown.answer();
  },
};

export const showAlert = alertQueue(alert => {
  fakeAlert.shown = alert;
});
