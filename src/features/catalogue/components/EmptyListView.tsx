import { View } from 'react-native';
import { texts } from '@/core/texts/texts';
import { IconButton } from '@/ui/buttons/IconButton';
import { RetryButton } from '@/ui/buttons/RetryButton';
import { DropIn } from '@/ui/DropIn';
import { IconLibs } from '@/ui/icons/IconLibs';
import { Text } from '@/ui/Text';
import { stylize, stylizeConst } from './eventsPageStyles';

type EmptyListViewProps = {
  errorText?: string;
  onIconPress: () => void;
  /** What the icon does, for screen readers. */
  iconLabel: string;
  /** Left out, it asks for the list again. */
  icon?: { lib?: string; name?: string; size?: number };
};

/** In place of a list without rows. It drops in from above; its icon is the way on. */
export function EmptyListView({ errorText, onIconPress, iconLabel, icon }: EmptyListViewProps) {
  const Button = icon ? IconButton : RetryButton;
  return (
    <View style={stylize('empty')}>
      <DropIn fadesAllTheWay style={stylize('emptyContent')}>
        <Button
          aria-label={iconLabel}
          lib={icon?.lib ?? IconLibs.MaterialIcon}
          name={icon?.name ?? 'refresh'}
          size={icon?.size ?? stylizeConst('SIZE_EMPTY_EVENTS_LIST_ICON')}
          color={stylizeConst('COLOR_EMPTY_EVENTS_LIST_ICON')}
          onPress={onIconPress}
        />
        <Text style={stylize('emptyText')}>{errorText || texts.noEvents}</Text>
      </DropIn>
    </View>
  );
}
