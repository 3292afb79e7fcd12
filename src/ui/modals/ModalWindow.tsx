/*
 * Lays out a window with a title, a text and the caller's content inside a FadingModal, which
 * takes no press for its longer reading time because of `isChoice`. The window's own layout is
 * kept in state and passed to the close icon, which stands beside the window in the same box and
 * places itself by it.
 */
import { useState, type ReactNode } from 'react';
import { View, type LayoutRectangle } from 'react-native';
import { FadingModal } from './FadingModal';
import { ModalCloseIcon } from './ModalCloseIcon';
import { ModalText } from './ModalText';
import { ModalTitle } from './ModalTitle';
import { stylize } from './modalWindowStyles';

export type ModalWindowProps = {
  visible?: boolean;
  /** The system's back action. */
  onRequestClose?: () => void;
  modalTitle?: string;
  modalText?: string;
  /** What stands under the title. */
  content?: ReactNode;
  closeIconRequired?: boolean;
  /**
   * Back doesn't call this, nor does the icon call `onRequestClose`: a caller who wants both to
   * close the window passes both.
   */
  onCloseIconPress?: () => void;
};

/** A window over the dimmed page, in which the guest chooses. */
export function ModalWindow({
  visible,
  onRequestClose,
  modalTitle,
  modalText,
  content,
  closeIconRequired,
  onCloseIconPress,
}: ModalWindowProps) {
  // Null until the first layout, and no icon is drawn till then. Off iOS, a window at x 20, y 20
  // and 300 wide puts it at left 20 + 300 - 20 = 300, top 0.
  const [windowLayout, setWindowLayout] = useState<LayoutRectangle | null>(null);
  return (
    <FadingModal
      visible={visible}
      label={modalTitle}
      onRequestClose={onRequestClose}
      backdrop={stylize('modalBgArea')}
      isChoice
    >
      <View style={stylize('windowWithCloseIcon')}>
        <View
          style={[stylize('modalInnerContainer'), { flexShrink: 1 }]}
          onLayout={({ nativeEvent }) => setWindowLayout(nativeEvent.layout)}
        >
          <View style={stylize('modalTitleWrapper')}>
            <ModalTitle title={modalTitle} />
            <ModalText text={modalText} />
          </View>
          {content}
        </View>
        <ModalCloseIcon
          closeIconRequired={closeIconRequired}
          windowLayout={windowLayout}
          onPress={onCloseIconPress}
        />
      </View>
    </FadingModal>
  );
}
