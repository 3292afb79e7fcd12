import { View } from 'react-native';
import { Text } from '@/ui/Text';

export function AppRoot() {
  return (
    <View>
      <Text>Feldraven</Text>
    </View>
  );
}
