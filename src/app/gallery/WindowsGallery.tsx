/*
 * Shows one button for each of four windows and opens the one whose button was pressed. A single
 * state holds the name of the open window, so opening one closes another. The buttons' names
 * double as keys: the string in the button list, the one given to `window` and the one compared
 * for the discount code have to match exactly, or the button opens nothing.
 */
import { useState } from 'react';
import { SubmitButton } from '@/ui/buttons/SubmitButton';
import { InfoModal } from '@/ui/modals/InfoModal';
import { PromoCodeModal } from '@/ui/modals/PromoCodeModal';
import { SelectModal } from '@/ui/select/SelectModal';
import { GallerySection } from './GallerySection';

const sauces = [
  { id: 'garlic', name: 'Garlic sauce', description: 'Mild' },
  {
    id: 'chili',
    name: 'Chili sauce',
    description: 'Hot, with a hint of lime and a long description that needs two lines',
  },
  { id: 'none', name: 'No sauce' },
];
const rows = Array.from({ length: 12 }, (_, index) => `Row ${index + 1}`);

/** Every window behind a button of its own. */
export function WindowsGallery() {
  // Kept here with `code` and `chosen`, not in the windows, so a typed code and the chosen sauces
  // outlast closing.
  const [open, setOpen] = useState('');
  const [code, setCode] = useState('');
  const [chosen, setChosen] = useState<string[]>(['chili']);
  const close = () => setOpen('');
  // Hides the global `window` inside this component. Both ways of closing end in the same `close`.
  const window = (name: string) => ({
    visible: open === name,
    modalTitle: name,
    onRequestClose: close,
    onCloseIconPress: close,
  });

  return (
    <GallerySection title="Windows">
      {['Information', 'Discount code', 'Pick a row', 'Pick sauces'].map(name => (
        <SubmitButton key={name} buttonText={name} onPress={() => setOpen(name)} />
      ))}
      <InfoModal {...window('Information')} modalText="The gates open one hour before the match starts." />
      <PromoCodeModal
        promoCodeModalVisible={open === 'Discount code'}
        onRequestClose={close}
        modalTitle="Discount code"
        modalText="Please insert your discount code."
        promoCode={code}
        onChangePromoCode={setCode}
        getPromoCode={close}
        promoCodeLoading={false}
      />
      <SelectModal {...window('Pick a row')} values={rows} onSelectItem={close} />
      <SelectModal
        {...window('Pick sauces')}
        isMultiSelect
        modalText="As many as you like"
        values={sauces}
        pressType={SelectModal.PRESS_TYPES.row}
        isSelected={({ id }: { id: string }) => chosen.includes(id)}
        onSelectItem={(id: string) =>
          setChosen(chosen.includes(id) ? chosen.filter(other => other !== id) : [...chosen, id])
        }
        submitMultiSelect={close}
      />
    </GallerySection>
  );
}
