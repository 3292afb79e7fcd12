import { Fragment, useRef } from 'react';
import { View, type TextInput } from 'react-native';
import { config } from '@/core/config/config';
import type { ProfileFormEntry } from '@/core/config/UiConfig';
import { textOf } from '@/core/texts/texts';
import { TavleroDatePicker } from '@/ui/form/TavleroDatePicker';
import { TavleroInput } from '@/ui/form/TavleroInput';
import { TavleroRadioButtons } from '@/ui/form/TavleroRadioButtons';
import { TavleroSwitch } from '@/ui/form/TavleroSwitch';
import { formEntries, type FormValues } from '../../rules/profileForm';
import { EnterRecommendCodeLink } from '../recommend/EnterRecommendCodeLink';
import { stylize, stylizeConst } from './userProfileStyles';

type ProfileInputsBlockProps = { values: FormValues; onChange: (field: string, value: unknown) => void };

const wordsOf = (key = '') => textOf(key) ?? '';

/** One control for each entry of the brand's form. */
export function ProfileInputsBlock({ values, onChange }: ProfileInputsBlockProps) {
  const inputs = useRef<(TextInput | null)[]>([]);

  const controlOf = (entry: ProfileFormEntry, index: number) => {
    switch (entry.type) {
      case 'TextInput':
        return (
          <TavleroInput
            ref={input => void (inputs.current[index] = input)}
            value={String(values[entry.value] ?? '')}
            placeholder={wordsOf(entry.placeholder)}
            keyboardType={entry.keyboardType}
            autoCapitalize={entry.keyboardType === 'email-address' ? 'none' : undefined}
            keyboardAppearance={entry.keyboardAppearance}
            returnKeyType={entry.returnKeyType}
            underlineColorAndroid={stylizeConst(entry.underlineColorAndroid ?? '')}
            placeholderTextColor={stylizeConst(entry.placeholderTextColor ?? '')}
            onChangeText={text => onChange(entry.id, text)}
            onSubmitEditing={() => inputs.current[index + 1]?.focus()}
          />
        );
      case 'Switch':
        return (
          <TavleroSwitch
            label={wordsOf(entry.label)}
            switchValue={Boolean(values[entry.value])}
            onValueChange={on => onChange(entry.id, on)}
          />
        );
      case 'RadioButtons':
        return (
          <TavleroRadioButtons
            buttons={entry.buttons}
            selected={String(values[entry.id] ?? '')}
            onValueChange={(isNew, value) => onChange(entry.id, isNew ? value : '')}
          />
        );
      case 'DatePicker':
        return (
          <TavleroDatePicker
            placeholder={wordsOf(entry.placeholder)}
            value={[values.birthDayOfMonth, values.birthMonth, values.birthYear].map(Number)}
            onChange={(day, month, year) => {
              onChange('birthYear', year);
              onChange('birthDayOfMonth', day);
              onChange('birthMonth', month);
            }}
          />
        );
      case 'Link':
        return (
          config.enableRecommendation && (
            <EnterRecommendCodeLink
              linkText={wordsOf(entry.linkTextKey)}
              linkDescription={wordsOf(entry.linkDescriptionKey)}
            />
          )
        );
    }
  };

  return (
    <View style={stylize('profilePageInputsBlock')}>
      {formEntries().map((entry, index) => (
        <Fragment key={String(entry.id)}>{controlOf(entry, index)}</Fragment>
      ))}
    </View>
  );
}
