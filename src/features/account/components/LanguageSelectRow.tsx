import { useState } from 'react';
import { View } from 'react-native';
import { texts } from '@/core/texts/texts';
import { iconsOf } from '@/theme/iconsOf';
import { Icon } from '@/ui/icons/Icon';
import { Spinner } from '@/ui/loaders/Spinner';
import { Text } from '@/ui/Text';
import { Touchable } from '@/ui/Touchable';
import type { Language } from '../rules/languages';
import { stylize, stylizeConst } from './settingsStyles';

type LanguageSelectRowProps = {
  languages: Language[];
  selectedLanguage: string;
  loading: boolean;
  onSelectLanguage: (code: string) => void;
};

/** The chosen language; a press drops down the list of those on offer. */
export function LanguageSelectRow({
  languages,
  selectedLanguage,
  loading,
  onSelectLanguage,
}: LanguageSelectRowProps) {
  const [open, setOpen] = useState(false);
  const color = stylizeConst<string>('ICON_LANGUAGE_DROPDOWN_COLOR');

  return (
    <View style={stylize('selectLanguageRow')}>
      <Text style={stylize('selectLanguageText')}>{texts.selectLanguageLabel}</Text>
      <Touchable
        aria-label={`${texts.selectLanguageLabel}: ${selectedLanguage}`}
        aria-expanded={open}
        style={stylize('selectLanguagePickerRow')}
        onPress={() => setOpen(!open)}
      >
        <Text style={stylize('selectedLanguage')}>{selectedLanguage}</Text>
        {loading ? (
          <Spinner size="small" color={color} />
        ) : (
          <Icon {...iconsOf(stylizeConst)('LANGUAGE_DROPDOWN')} color={color} />
        )}
      </Touchable>
      {open && (
        <View role="menu" style={stylize('languageList')}>
          {languages.map(({ label, value }) => (
            <Touchable
              key={value}
              role="menuitem"
              style={stylize('selectLanguageListItem')}
              onPress={() => {
                setOpen(false);
                onSelectLanguage(value);
              }}
            >
              <Text style={stylize('selectLanguageListText')}>{label}</Text>
            </Touchable>
          ))}
        </View>
      )}
    </View>
  );
}
