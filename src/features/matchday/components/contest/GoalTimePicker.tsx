import { View } from 'react-native';
import { texts } from '@/core/texts/texts';
import { styles } from '@/theme/styles';
import { Text } from '@/ui/Text';
import { stylize, wheelStyles } from '../goalStyles';
import { TimeValue } from './TimeValue';
import { TimeWheel } from './TimeWheel';

type GoalTimePickerProps = {
  minutes: number;
  seconds: number;
  setMinutes: (value: number) => void;
  setSeconds: (value: number) => void;
};

/** The chosen time, and the two wheels that set it. */
export const GoalTimePicker = ({ minutes, seconds, setMinutes, setSeconds }: GoalTimePickerProps) => (
  <>
    <View style={stylize('time')}>
      <TimeValue value={minutes} />
      <Text style={stylize('timeColon')}>:</Text>
      <TimeValue value={seconds} />
    </View>
    <View style={styles().separator} />
    <View style={wheelStyles.stylize('picker')}>
      <TimeWheel last={65} unit={texts.goalPickerMinText || 'min'} selected={minutes} onChange={setMinutes} />
      <TimeWheel last={59} unit={texts.goalPickerSecText || 'sec'} selected={seconds} onChange={setSeconds} />
    </View>
  </>
);
