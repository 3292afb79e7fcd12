import { StyleSheet } from 'react-native';
import { baseStyles } from '@/theme/baseStyles';
import { FixedHeightScrollView } from '@/ui/FixedHeightScrollView';
import { ButtonsGallery } from './ButtonsGallery';
import { FormGallery } from './FormGallery';
import { ListsGallery } from './ListsGallery';
import { WindowsGallery } from './WindowsGallery';

/** Every part of the kit in the look of the brand at hand, for developers and for pictures of it. */
export default function KitGallery() {
  return (
    <FixedHeightScrollView scrollStyle={baseStyles().primaryBackground} containerStyle={styles.page}>
      <ButtonsGallery />
      <WindowsGallery />
      <FormGallery />
      <ListsGallery />
    </FixedHeightScrollView>
  );
}

const styles = StyleSheet.create({ page: { height: 'auto', paddingVertical: 24 } });
