import { Platform, View } from 'react-native';
import { Icon } from '@/ui/icons/Icon';
import { getNameOfIcon } from '../rules/paymentMethodCodes';
import { stylize, stylizeConst } from './creditCardStyles';

type BoxedIconProps = {
  box: Parameters<typeof stylize>[0];
  name: string | undefined;
  /** The theme's keys. */
  lib: string;
  color: string;
  size: string;
};

function BoxedIcon({ box, name, lib, color, size }: BoxedIconProps) {
  const glyphSize = stylizeConst<number>(size);
  return (
    <View style={stylize(box)}>
      <Icon
        name={name}
        lib={stylizeConst(lib)}
        color={stylizeConst(color)}
        size={glyphSize}
        // Phones would fit the text into the box, and cut a larger glyph off at its end.
        style={{ minWidth: glyphSize, minHeight: glyphSize, textAlign: 'center' }}
      />
    </View>
  );
}

/** The brand of a stored card. */
export const CardIcon = ({ methodCode }: { methodCode: string }) => (
  <BoxedIcon
    box="ccIcon"
    name={getNameOfIcon(methodCode)}
    lib="ICON_LIBRARY_CREDIT_CARD"
    color="ICON_COLOR_CREDIT_CARD"
    size="ICON_SIZE_CREDIT_CARD"
  />
);

export const SettingsActionIcon = () => (
  <BoxedIcon
    box="ccDeleteIcon"
    name={stylizeConst('ICON_CREDIT_CARD_REMOVE_ACTION_NAME')}
    lib="ICON_CREDIT_CARD_REMOVE_ACTION_LIBRARY"
    color="ICON_CREDIT_CARD_COLOR_REMOVE_ACTION"
    size="ICON_CREDIT_CARD_SIZE_REMOVE_ACTION"
  />
);

export const SelectActionIcon = () => (
  <BoxedIcon
    box="ccActionIcon"
    name={stylizeConst('ICON_CREDIT_CARD_ACTION_NAME')}
    lib="ICON_CREDIT_CARD_ACTION_LIBRARY"
    color="ICON_CREDIT_CARD_COLOR_ACTION"
    size="ICON_CREDIT_CARD_SIZE_ACTION"
  />
);

/** The face of a kind of method that has no picture. */
export const CcTypeIcon = ({ name }: { name?: string }) => (
  <BoxedIcon
    box="ccTypeIcon"
    name={name}
    lib="ICON_CC_TYPE_LIBRARY"
    color="ICON_CC_TYPE_COLOR"
    size="ICON_CC_TYPE_SIZE"
  />
);

/** Ends the row of a kind of method that can be registered. */
export const CcTypeActionIcon = () => (
  <BoxedIcon
    box="ccTypeActionIcon"
    name={stylizeConst('ICON_CC_TYPE_ACTION_NAME')}
    lib="ICON_CC_TYPE_ACTION_LIBRARY"
    color="ICON_CC_TYPE_ACTION_COLOR"
    size={
      Platform.OS === 'ios' && stylizeConst('ICON_CC_TYPE_ACTION_SIZE_IOS')
        ? 'ICON_CC_TYPE_ACTION_SIZE_IOS'
        : 'ICON_CC_TYPE_ACTION_SIZE'
    }
  />
);
