/*
 * Draws the name of an item and, below it, the description if there is one, in the text styles of
 * the given theme section.
 */
import { StyleSheet, View } from 'react-native';
import { Text } from '../Text';
import { rowStyles, type RowSection } from './selectStyles';

type Props = { name: string; description?: string; section?: RowSection };

/**
 * `!!` turns an empty description into `false`, so no bare string lands in the `View`.
 */
export function SelectListItemContent({ name, description, section = 'Select' }: Props) {
  const { stylize } = rowStyles[section];
  return (
    <View style={styles.texts}>
      <Text style={stylize('selectListItemTitle')}>{name}</Text>
      {!!description && <Text style={stylize('selectListItemText')}>{description}</Text>}
    </View>
  );
}

const styles = StyleSheet.create({ texts: { flexShrink: 1, paddingHorizontal: 10 } });
