/*
 * Shows one alert as a modal `<dialog>` of the browser and passes the guest's answer to
 * `alert.answer`. A single effect does the wiring: it adds the listeners, opens the dialog, and
 * takes everything back when the alert changes or the component goes. Escape, the browser's own
 * cancel, a click beside the dialog and the back button all end in `close`. An answer doesn't shut
 * the element here; that is left to the cleanup.
 */
import { useEffect, useId, useRef } from 'react';
import { Pressable, StyleSheet, View } from 'react-native';
import { shownAlert } from '@/platform/alert/alert.web';
import type { ShownAlert } from '@/platform/alert/alertQueue';
import { backButton } from '@/platform/backButton/backButton';
import { returnFocus } from '@/platform/pageFocus/pageFocus';
import { systemLook } from '@/platform/systemLook';
import { Text } from '@/ui/Text';

export function AlertDialog({ alert }: { alert: ShownAlert }) {
  const element = useRef<HTMLDialogElement>(null);
  const id = useId();

  useEffect(() => {
    const dialog = element.current!;
    // Answers without a button, and does nothing for an alert that must be answered. The element
    // itself stays open.
    const close = () => {
      if (alert.cancelable) alert.answer();
    };
    const onKeyDown = (event: KeyboardEvent) => {
      // Left alone, the browser would close the dialog itself, even one that must be answered.
      if (event.key === 'Escape') event.preventDefault();
    };
    // The keydown was stopped above, so the key's release does the work.
    const onKeyUp = (event: KeyboardEvent) => {
      if (event.key !== 'Escape') return;
      // Windows below listen for this key as well.
      event.stopPropagation();
      close();
    };
    // Escape is not the only source of this event: a browser may send it for a back gesture too.
    // The default would close the dialog before there is an answer.
    const onCancel = (event: Event) => {
      event.preventDefault();
      close();
    };
    // Should the browser close the dialog all the same, it opens again for as long as this alert
    // is the one shown.
    const onClose = () => {
      if (shownAlert.get() === alert) dialog.showModal();
    };
    // A click on the backdrop has the dialog itself as its target. The dialog has no padding or
    // border, so clicks on the content hit an element inside it.
    const onClick = (event: MouseEvent) => {
      if (event.target === dialog) close();
    };
    dialog.addEventListener('keydown', onKeyDown);
    dialog.addEventListener('keyup', onKeyUp);
    dialog.addEventListener('cancel', onCancel);
    dialog.addEventListener('close', onClose);
    dialog.addEventListener('click', onClick);
    dialog.showModal();
    // No answer before the question can be read: the second of two taps would give one.
    const pointerEvents = 'none';
    dialog.animate(
      [
        { opacity: 0, pointerEvents },
        { opacity: 1, pointerEvents },
      ],
      250,
    );
    // The result is `true` even where `close` did nothing.
    const forgetBack = backButton.onPress(() => {
      close();
      return true;
    });
    // The `close` listener must go before `dialog.close()`, or it could open the dialog again
    // while the alert still counts as shown.
    return () => {
      forgetBack();
      dialog.removeEventListener('close', onClose);
      // The browser gives the focus back itself, but not when another page has opened meanwhile.
      dialog.close();
      // Comes after the closing, since a page behind a modal dialog is inert and can't take the
      // focus.
      returnFocus();
    };
  }, [alert]);

  return (
    <dialog
      ref={element}
      role="alertdialog"
      aria-labelledby={`${id}title`}
      aria-describedby={`${id}message`}
      style={dialogStyle}
    >
      <View style={styles.content}>
        <Text id={`${id}title`} style={styles.title}>
          {alert.title}
        </Text>
        {alert.message ? (
          <Text id={`${id}message`} style={styles.message}>
            {alert.message}
          </Text>
        ) : null}
        <View style={styles.buttons}>
          {alert.buttons.map(button => (
            <Pressable
              key={button.text}
              role="button"
              style={({ pressed }) => [styles.button, pressed && styles.pressed]}
              onPress={() => alert.answer(button)}
            >
              <Text style={[styles.buttonText, styles[button.style ?? 'default']]}>{button.text}</Text>
            </Pressable>
          ))}
        </View>
      </View>
    </dialog>
  );
}

/**
 * On a page 360px wide the width is 312px, which leaves 24px on each side; from 368px on it stays
 * at 320px.
 */
const dialogStyle = {
  width: 'min(320px, calc(100% - 48px))',
  padding: 0,
  border: 0,
  borderRadius: systemLook.radius,
  background: systemLook.surface,
  // The spread of the second shadow darkens all of the page behind.
  boxShadow: `${systemLook.shadow}, 0 0 0 100vmax ${systemLook.shade}`,
} as const;

/**
 * `default`, `cancel` and `destructive` are looked up by a button's `style`, so their names must
 * match its values.
 */
const styles = StyleSheet.create({
  content: { padding: 24, paddingBottom: 12 },
  title: { color: systemLook.text, fontSize: systemLook.titleSize, fontWeight: '600' },
  message: { color: systemLook.quietText, fontSize: systemLook.textSize, lineHeight: 21, marginTop: 12 },
  buttons: { flexDirection: 'row', flexWrap: 'wrap', justifyContent: 'flex-end', gap: 8, marginTop: 20 },
  button: {
    borderRadius: 20,
    minWidth: 64,
    paddingHorizontal: 14,
    paddingVertical: 11,
    alignItems: 'center',
  },
  pressed: { backgroundColor: systemLook.pressed },
  buttonText: { fontSize: systemLook.textSize, fontWeight: '600' },
  default: { color: systemLook.text },
  cancel: { color: systemLook.quietText, fontWeight: '400' },
  destructive: { color: systemLook.danger },
});
