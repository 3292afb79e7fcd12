import { ModalWindow, type ModalWindowProps } from '../modals/ModalWindow';
import { SelectList, type SelectListProps } from './SelectList';

export type MultiSelectModalProps = Omit<ModalWindowProps, 'content' | 'closeIconRequired'> &
  Omit<SelectListProps, 'isMultiSelect'>;

/** Picks several values. The caller keeps the selection and reads it when it is submitted. */
export function MultiSelectModal({
  visible,
  onRequestClose,
  modalTitle,
  modalText,
  onCloseIconPress,
  ...list
}: MultiSelectModalProps) {
  return (
    <ModalWindow
      {...{ visible, onRequestClose, modalTitle, modalText, onCloseIconPress }}
      closeIconRequired
      content={<SelectList {...list} isMultiSelect />}
    />
  );
}
