import { memo } from 'react';
import { Text } from '@/ui/Text';
import { twoDigits } from '../../rules/playerTexts';
import { stylize } from '../goalStyles';

type TimeValueProps = { value: number; isChanging?: boolean };

/** The chosen minute or second. Turning one wheel redraws only its own. */
export const TimeValue = memo(function TimeValue({ value, isChanging = false }: TimeValueProps) {
  return (
    <Text style={[stylize('timeValue'), isChanging && stylize('changingTimeValue')]}>{twoDigits(value)}</Text>
  );
});
