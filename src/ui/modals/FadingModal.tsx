import { useState, type ReactNode } from 'react';
import { Modal, type ModalProps } from 'react-native';

type FadingModalProps = {
  visible?: boolean;
  /** What screen readers call the window. */
  label?: string;
  /** The system's back action, or Escape. */
  onRequestClose?: () => void;
  children: ReactNode;
};

/** A layer over the page that fades in and out. The page shows through where nothing is drawn. */
export function FadingModal({ visible = false, label, ...rest }: FadingModalProps) {
  const name = { 'aria-label': label } as Partial<ModalProps>;
  // Browsers give the focus back by themselves, but not when an input of the window took it at once.
  const [last, setLast] = useState<{ visible: boolean; opener?: HTMLElement }>({ visible: false });
  if (last.visible !== visible) {
    const focused = globalThis.document?.activeElement as HTMLElement;
    setLast({ visible, opener: visible ? focused : last.opener });
  }

  return (
    <Modal
      transparent
      animationType="fade"
      visible={visible}
      onDismiss={() => last.opener?.focus()}
      {...name}
      {...rest}
    />
  );
}
