import { ModalWindow, type ModalWindowProps } from '../modals/ModalWindow';
import { SelectList, type SelectListProps } from './SelectList';

type SingleSelectModalProps = Omit<ModalWindowProps, 'content' | 'closeIconRequired'> &
  Pick<SelectListProps, 'values' | 'onSelectItem' | 'section'>;

/** Picks one value. A press reports it; the caller closes the window. */
export function SingleSelectModal({ values, onSelectItem, section, ...window }: SingleSelectModalProps) {
  return (
    <ModalWindow
      {...window}
      closeIconRequired
      content={<SelectList values={values} onSelectItem={onSelectItem} section={section} />}
    />
  );
}
