/*
 * Shows the form controls with live state, so that each can be operated and not only looked at.
 * The values live in this component: every control gets its value from here and reports changes
 * back through a setter. Some share a value on purpose, so that working one control visibly moves
 * another. The background of the form section is chosen at render from the brand's label colour.
 */
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { baseStyles } from '@/theme/baseStyles';
import { stylizeConst } from '@/ui/form/formStyles';
import { TavleroDatePicker } from '@/ui/form/TavleroDatePicker';
import { TavleroInput } from '@/ui/form/TavleroInput';
import { TavleroLink } from '@/ui/form/TavleroLink';
import { TavleroRadioButtons } from '@/ui/form/TavleroRadioButtons';
import { TavleroSwitch } from '@/ui/form/TavleroSwitch';
import { UI_Checkbox } from '@/ui/form/UI_Checkbox';
import { KitCheckBox } from '@/ui/secondKit/KitCheckBox';
import { AnimatedCheckbox } from '@/ui/select/AnimatedCheckbox';
import { stylize as stylizeSelect, stylizeConst as selectConst } from '@/ui/select/selectStyles';
import { GallerySection } from './GallerySection';

/**
 * The value is what the state holds and compares, the label what is displayed; 'FEMALE' below must
 * match a value here to be selected at the start.
 */
const genders = [
  { value: 'MALE', label: 'male' },
  { value: 'FEMALE', label: 'female' },
];

/** The controls of the profile form, on its background, and the check boxes. */
export function FormGallery() {
  const [name, setName] = useState('');
  // Shared by the switch and the link above it: pressing the link flips the switch, which shows
  // that the press arrived.
  const [news, setNews] = useState(true);
  // An empty string stands for no choice. The radio buttons' handler sets it when it is told that
  // the choice is not new.
  const [gender, setGender] = useState('FEMALE');
  // The picker hands over its date as separate numbers, which the handler gathers into one array;
  // an empty array means that no date has been picked.
  const [birthday, setBirthday] = useState<number[]>([]);
  // One value for the three check boxes, so they change together whichever is pressed.
  const [checked, setChecked] = useState(true);
  // The first two check boxes take the setter itself and so pass the new value along. The animated
  // one calls back without a value to use, so its handler inverts the current one: true becomes
  // false in all three.
  return (
    <>
      <GallerySection title="Profile form" style={[background(), styles.form]}>
        <TavleroInput
          placeholder="First name"
          placeholderTextColor={stylizeConst('COLOR_PLACEHOLDER_TEXT_INPUT')}
          underlineColorAndroid={stylizeConst('COLOR_UNDERLINE_TEXT_INPUT')}
          value={name}
          onChangeText={setName}
        />
        <TavleroDatePicker
          placeholder="Date of birth"
          value={birthday}
          onChange={(...date) => setBirthday(date)}
        />
        <TavleroLink
          isShow
          linkText="Recommend"
          linkDescription="Both get a coupon"
          onPress={() => setNews(!news)}
        />
        <TavleroSwitch label="News and offers by e-mail" switchValue={news} onValueChange={setNews} />
        <TavleroRadioButtons
          buttons={genders}
          selected={gender}
          onValueChange={(isNew, value) => setGender(isNew ? value : '')}
        />
      </GallerySection>
      <GallerySection title="Check boxes">
        <View style={styles.row}>
          <UI_Checkbox name="terms" aria-label="Terms" checked={checked} onChange={setChecked} />
          <KitCheckBox name="terms" aria-label="New terms" checked={checked} onChange={setChecked} />
          <AnimatedCheckbox
            aria-label="Seats"
            isSelected={checked}
            selectCallback={() => setChecked(!checked)}
            style={stylizeSelect('iconContainer')}
            iconSizeIos={selectConst('ICON_CHECKBOX_SIZE_IOS')}
            iconSizeAndroid={selectConst('ICON_CHECKBOX_SIZE_ANDROID')}
            iconLib={selectConst('ICON_CHECKBOX_LIBRARY')}
            iconName={selectConst('ICON_CHECKBOX_COLOR')}
            iconColor={selectConst('ICON_CHECKBOX_NAME')}
          />
        </View>
      </GallerySection>
    </>
  );
}

/** A brand with white labels lays a dark picture behind its form. */
const background = () =>
  stylizeConst('COLOR_RADIO_LABEL') === '#fff'
    ? baseStyles().secondaryBackground
    : baseStyles().primaryBackground;

/**
 * The form's padding comes after the brand's background in the style list, so it wins where both
 * set it.
 */
const styles = StyleSheet.create({
  form: { padding: 12 },
  row: { flexDirection: 'row', alignItems: 'center', gap: 16, paddingHorizontal: 12 },
});
