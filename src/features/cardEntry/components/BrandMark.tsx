import { View } from 'react-native';
import { Icon } from '@/ui/icons/Icon';
import { IconLibs } from '@/ui/icons/IconLibs';
import { Text } from '@/ui/Text';
import { stylize } from './cardEntryStyles';

/** Plain marks: the brands' own logos aren't ours to ship. */
const ICON_TYPES = {
  placeholder: { glyph: 'credit-card', name: '' },
  visa: { glyph: 'credit-card', name: 'Visa' },
  'master-card': { glyph: 'credit-card', name: 'Mastercard' },
  'american-express': { glyph: 'credit-card', name: 'Amex' },
  'diners-club': { glyph: 'credit-card', name: 'Diners' },
  discover: { glyph: 'credit-card', name: 'Discover' },
  jcb: { glyph: 'credit-card', name: 'JCB' },
  cvc: { glyph: 'lock', name: '•••' },
  cvc_amex: { glyph: 'lock', name: '••••' },
} as const;

export function BrandMark({ type }: { type: keyof typeof ICON_TYPES }) {
  const { glyph, name } = ICON_TYPES[type];
  return (
    <View style={stylize('brand')}>
      <Icon lib={IconLibs.MaterialIcon} name={glyph} style={stylize('brandGlyph')} />
      <Text style={stylize('brandName')}>{name}</Text>
    </View>
  );
}
