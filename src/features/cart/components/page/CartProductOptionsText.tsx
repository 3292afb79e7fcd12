/*
 * Draws the option's name and, beside it, the choice as a pressable text; a multi-select line goes
 * without the name and has a button style of its own.
 */
import { texts } from '@/core/texts/texts';
import { Text } from '@/ui/Text';
import { Touchable } from '@/ui/Touchable';
import { stylize } from '../shoppingCartStyles';

type Props = {
  optionName: string;
  selectedOption: string | string[];
  isMultiSelect?: boolean;
  onPress: () => void;
};

/** What the guest chose for a line, as a link to choosing anew. */
export function CartProductOptionsText({ optionName, selectedOption, isMultiSelect, onPress }: Props) {
  // `flat()` lets a single choice and a list go the same way: 'Large' stays 'Large', and ['Ham',
  // 'Olives'] becomes 'Ham, Olives'. An empty list leaves nothing to show, so the fallback text
  // steps in.
  const chosen = [selectedOption].flat().join(', ') || texts.noProductOption;
  return (
    <>
      {!isMultiSelect && <Text style={stylize('cartProductOptionText')}>{optionName}</Text>}
      <Touchable
        style={stylize(isMultiSelect ? 'cartProductMultiOptionButton' : 'cartProductOptionButton')}
        onPress={onPress}
      >
        <Text style={stylize('cartProductOptionValue')}>{chosen}</Text>
      </Touchable>
    </>
  );
}
