/*
 * Renders the form fields of a ticket: its name and whether it is a season ticket. Both inputs are
 * controlled, so the parent owns the values and must pass each change back down, or the fields
 * return to their old value.
 */
import { Switch, TextInput, View } from 'react-native';
import { texts } from '@/core/texts/texts';
import { browserColors } from '@/ui/form/TavleroSwitch';
import { Text } from '@/ui/Text';
import { stylize, stylizeConst } from './ticketStyles';

type TicketDetailsInputsProps = {
  value: string;
  isSeasonTicket: boolean;
  onChangeTicketName: (name: string) => void;
  onSwitchTicketType: (isSeasonTicket: boolean) => void;
};

/**
 * The placeholder vanishes once a name is typed and the switch's label is a separate text, so both
 * controls carry an aria-label. browserColors is spread last, and what it returns overrides
 * earlier props of the same name.
 */
export const TicketDetailsInputs = (props: TicketDetailsInputsProps) => (
  <View style={stylize('form')}>
    <Text role="heading" style={stylize('formTitle')}>
      {texts.ticketDetailsTitle}
    </Text>
    <View style={stylize('inputBorder')}>
      <TextInput
        aria-label={texts.ticketName}
        placeholder={texts.ticketName}
        placeholderTextColor={stylizeConst('PLACEHOLDER_COLOR_TICKET_INPUT')}
        underlineColorAndroid={stylizeConst('UNDERLINE_COLOR_TICKET_INPUT')}
        style={stylize('nameInput')}
        value={props.value}
        onChangeText={props.onChangeTicketName}
      />
    </View>
    <View style={stylize('switchRow')}>
      <Text style={stylize('switchLabel')}>{texts.seasonTicketSwitch}</Text>
      <Switch
        aria-label={texts.seasonTicketSwitch}
        value={props.isSeasonTicket}
        onValueChange={props.onSwitchTicketType}
        {...browserColors()}
      />
    </View>
  </View>
);
