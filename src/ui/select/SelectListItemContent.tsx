import { StyleSheet, View } from 'react-native';
import { Text } from '../Text';
import { stylize } from './selectStyles';

export function SelectListItemContent({ name, description }: { name: string; description?: string }) {
  return (
    <View style={styles.texts}>
      <Text style={stylize('selectListItemTitle')}>{name}</Text>
      {!!description && <Text style={stylize('selectListItemText')}>{description}</Text>}
    </View>
  );
}

const styles = StyleSheet.create({ texts: { flexShrink: 1, paddingHorizontal: 10 } });
