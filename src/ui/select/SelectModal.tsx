import { MultiSelectModal, type MultiSelectModalProps } from './MultiSelectModal';
import { PRESS_TYPES } from './pressTypes';
import { SingleSelectModal } from './SingleSelectModal';

type SelectModalProps = MultiSelectModalProps & { isMultiSelect?: boolean };

/** The window in which a guest picks one value, or several. */
export function SelectModal({ isMultiSelect, ...props }: SelectModalProps) {
  return isMultiSelect ? <MultiSelectModal {...props} /> : <SingleSelectModal {...props} />;
}

SelectModal.PRESS_TYPES = PRESS_TYPES;
