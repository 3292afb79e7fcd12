import { ScrollView, StyleSheet } from 'react-native';
import { baseStyles } from '@/theme/baseStyles';
import { ButtonsGallery } from './ButtonsGallery';
import { FormGallery } from './FormGallery';
import { ListsGallery } from './ListsGallery';
import { PaymentMethodsGallery } from './PaymentMethodsGallery';
import { WindowsGallery } from './WindowsGallery';

/** Every part of the kit in the look of the brand at hand, for developers and for pictures of it. */
export function KitGallery() {
  return (
    <ScrollView style={baseStyles().primaryBackground} contentContainerStyle={styles.page}>
      <ButtonsGallery />
      <WindowsGallery />
      <FormGallery />
      <ListsGallery />
      <PaymentMethodsGallery />
    </ScrollView>
  );
}

const styles = StyleSheet.create({ page: { paddingVertical: 24 } });
