import { memo } from 'react';
import { ScrollView, View } from 'react-native';
import { texts } from '@/core/texts/texts';
import { SubmitButton } from '../buttons/SubmitButton';
import { CloseIcon } from './CloseIcon';
import { FadingModal } from './FadingModal';
import { fitting } from './fitting';
import { stylize } from './infoModalStyles';
import { ModalText } from './ModalText';
import { ModalTitle } from './ModalTitle';

type InfoModalProps = {
  visible?: boolean;
  modalTitle?: string;
  modalText?: string;
  /** The close icon, the button and the system's back action. */
  onCloseIconPress?: () => void;
};

function Info({ visible, modalTitle, modalText, onCloseIconPress }: InfoModalProps) {
  return (
    <FadingModal
      visible={visible}
      label={modalTitle}
      onRequestClose={onCloseIconPress}
      backdrop={stylize('modalBgArea')}
    >
      <View style={fitting}>
        <View style={[stylize('modalContainer'), besideCloseIcon, fitting]}>
          <ScrollView style={fitting} contentContainerStyle={stylize('modalContent')}>
            <ModalTitle title={modalTitle} />
            <ModalText text={modalText} />
          </ScrollView>
          <SubmitButton buttonText={texts.gotIt} onPress={onCloseIconPress} />
        </View>
        <CornerCloseIcon onPress={onCloseIconPress} />
      </View>
    </FadingModal>
  );
}

/** The window's corner lies this far inside the box that the icon stands in. */
const besideCloseIcon = { marginHorizontal: 20, marginVertical: 20 };

function CornerCloseIcon({ onPress }: { onPress?: () => void }) {
  return <CloseIcon style={{ top: 0, right: 0 }} onPress={onPress} />;
}

/** Redraws only for a new `visible`, title or text; a new callback alone doesn't replace the one in use. */
export const InfoModal = Object.assign(
  memo(
    Info,
    (before, after) =>
      before.visible === after.visible &&
      before.modalTitle === after.modalTitle &&
      before.modalText === after.modalText,
  ),
  { CloseIcon: CornerCloseIcon },
);
