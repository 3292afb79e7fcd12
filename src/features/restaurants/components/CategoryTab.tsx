/*
 * Draws one shop's entry in the row of tabs: a pressable name and, beside it, a button that shows
 * the shop's short description in an alert. It keeps no state of its own. `current` decides the
 * colours, the selected state told to screen readers and whether the information button can be
 * pressed, while tab presses and layout go back to the caller.
 */
import { View, type ViewProps } from 'react-native';
import type { ShopRecord } from '@/api/records';
import { joined } from '@/core/helpers/joined';
import { texts } from '@/core/texts/texts';
import { showAlert } from '@/platform/alert/alert';
import { styles } from '@/theme/styles';
import { IconButton } from '@/ui/buttons/IconButton';
import { IconLibs } from '@/ui/icons/IconLibs';
import { Text } from '@/ui/Text';
import { Touchable } from '@/ui/Touchable';
import { stylize, tabColors } from './productTabsStyles';

type Props = Pick<ViewProps, 'id' | 'onLayout'> & {
  category: ShopRecord;
  current: boolean;
  onPress: () => void;
};

/**
 * `id` has to stay on the touchable with the role `tab`, since the list's `aria-owns` points
 * there; `onLayout` measures the outer view, so name and button are scrolled into sight together.
 */
export function CategoryTab({
  id,
  category: { name = '', shortDescription },
  current,
  onPress,
  onLayout,
}: Props) {
  return (
    <View style={styles().shopTabLink} onLayout={onLayout}>
      <Touchable
        id={id}
        role="tab"
        aria-selected={current}
        style={styles().productCategoryPagerItem}
        onPress={onPress}
      >
        <Text
          style={[
            styles().productCategoryPagerItemText,
            stylize('categoryText'),
            current && stylize('currentCategoryText'),
          ]}
        >
          {name}
        </Text>
      </Touchable>
      <IconButton
        aria-label={joined(': ', texts.info, name)}
        lib={IconLibs.FontAwesomeIcon}
        name="info-circle"
        size={20}
        color={current ? tabColors.current : tabColors.other}
        hitSlop={10}
        style={stylize('infoButton')}
        disabled={!current}
        onPress={() => showAlert(name, shortDescription)}
      />
    </View>
  );
}
