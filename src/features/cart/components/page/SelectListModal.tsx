import type { SelectRecord } from '@/ui/select/selectItem';
import { SingleSelectModal } from '@/ui/select/SingleSelectModal';

type Props<Value> = {
  visible: boolean;
  modalTitle: string;
  modalText?: string;
  values: Value[];
  onSelect: (value: Value) => void;
  /** Also after a choice. */
  onClose: () => void;
};

/** Picks one of the cart's records: a delivery time or a pickup shop. */
export function SelectListModal<Value extends SelectRecord>({ onSelect, onClose, ...list }: Props<Value>) {
  return (
    <SingleSelectModal
      {...list}
      section="ShoppingCartPage"
      onSelectItem={id => {
        const value = list.values.find(other => other.id === id);
        if (value) onSelect(value);
        onClose();
      }}
      onRequestClose={onClose}
      onCloseIconPress={onClose}
    />
  );
}
