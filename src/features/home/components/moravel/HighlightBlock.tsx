import type { ReactNode } from 'react';
import { View } from 'react-native';
import { texts } from '@/core/texts/texts';
import { Text } from '@/ui/Text';
import { Touchable } from '@/ui/Touchable';
import { stylize } from './moravelStyles';

type HighlightBlockProps = { label: string; onShowAll?: () => void; children: ReactNode };

/** The highlights of one kind under their label, and the way to all of that kind. */
export function HighlightBlock({ label, onShowAll, children }: HighlightBlockProps) {
  return (
    <View role="group" aria-label={label}>
      <Text role="heading" style={stylize('label')}>
        {label}
      </Text>
      {children}
      {onShowAll && (
        <Touchable style={stylize('showAll')} onPress={onShowAll}>
          <Text style={stylize('showAllText')}>{texts.showAll.toUpperCase()}</Text>
        </Touchable>
      )}
    </View>
  );
}
