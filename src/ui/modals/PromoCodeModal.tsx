import { useState } from 'react';
import { StyleSheet, TextInput, View, type LayoutChangeEvent, type LayoutRectangle } from 'react-native';
import { SubmitButton } from '../buttons/SubmitButton';
import { FadingModal } from './FadingModal';
import { ModalCloseIcon } from './ModalCloseIcon';
import { ModalText } from './ModalText';
import { ModalTitle } from './ModalTitle';
import { stylize as windowStyle } from './modalWindowStyles';
import { stylize } from './promoCodeModalStyles';

type PromoCodeModalProps = {
  promoCodeModalVisible: boolean;
  /** The close icon and the system's back action. */
  onRequestClose: () => void;
  modalTitle: string;
  modalText: string;
  promoCode?: string;
  onChangePromoCode: (text: string) => void;
  /** Submits the code. */
  getPromoCode?: () => void;
  promoCodeLoading: boolean;
  buttonText?: string;
};

/** Asks for a code. The caller holds it, checks it and closes the window. */
export function PromoCodeModal({
  promoCodeModalVisible,
  onRequestClose,
  modalTitle,
  modalText,
  promoCode,
  onChangePromoCode,
  getPromoCode,
  promoCodeLoading,
  buttonText,
}: PromoCodeModalProps) {
  const [windowLayout, setWindowLayout] = useState<LayoutRectangle | null>(null);

  const followWindow = ({ nativeEvent: { layout } }: LayoutChangeEvent) => {
    setWindowLayout(known => (known?.y === layout.y ? known : layout));
  };

  return (
    <FadingModal
      visible={promoCodeModalVisible}
      label={modalTitle}
      onRequestClose={onRequestClose}
      backdrop={stylize('promoCodeModalBgArea')}
    >
      <View style={[windowStyle('windowWithCloseIcon'), styles.wide]}>
        <View style={[stylize('promoCodeModalContainer'), styles.window]} onLayout={followWindow}>
          <View style={[stylize('promoCodeModalContent'), styles.words]}>
            <ModalTitle title={modalTitle} />
            <ModalText text={modalText} />
          </View>
          <View style={stylize('promoCodeInputBorder')}>
            <TextInput
              autoFocus
              autoCapitalize="characters"
              autoCorrect={false}
              underlineColorAndroid="rgba(0,0,0,0)"
              aria-label={modalTitle}
              style={[stylize('promoCodeInput'), styles.input]}
              value={promoCode}
              onChangeText={onChangePromoCode}
              onSubmitEditing={() => !promoCodeLoading && getPromoCode?.()}
            />
          </View>
          <SubmitButton onPress={getPromoCode} isLoading={promoCodeLoading} buttonText={buttonText} />
        </View>
        <ModalCloseIcon closeIconRequired windowLayout={windowLayout} onPress={onRequestClose} />
      </View>
    </FadingModal>
  );
}

const styles = StyleSheet.create({
  wide: { alignSelf: 'stretch', marginHorizontal: -20 },
  window: { flexShrink: 1 },
  // Over the keyboard of a small phone the words give way to the field and its button.
  words: { flexShrink: 1, overflow: 'hidden' },
  // The frame around it shows where one types; browsers would draw a second one.
  input: { outlineStyle: 'solid', outlineWidth: 0 },
});
