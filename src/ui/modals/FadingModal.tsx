import { use, useEffect, useEffectEvent, useLayoutEffect, useRef, useState, type ReactNode } from 'react';
import {
  Modal,
  Platform,
  StyleSheet,
  View,
  type ModalProps,
  type StyleProp,
  type ViewStyle,
} from 'react-native';
import { PageInFront } from '@/core/navigation/PageInFront';
import { backButton } from '@/platform/backButton/backButton';
import { enterWindow, returnFocus } from '@/platform/pageFocus/pageFocus';
import { noteNewFront } from '@/platform/secondTap/secondTap';
import { ClearArea } from '../layout/ClearArea';
import { useTurn, WindowsInTurn } from './WindowsInTurn';

type FadingModalProps = {
  visible?: boolean;
  /** What screen readers call the window. */
  label?: string;
  /** The area round the window. Its colour covers the whole screen; the rest lays the children out. */
  backdrop: StyleProp<ViewStyle>;
  /** Back, or Escape. Without it they do nothing, neither to the window nor to the page below. */
  onRequestClose?: () => void;
  /** A press chooses something. */
  isChoice?: boolean;
  /** A window that opens over this one belongs among them: on iOS, one beside it waits until it has gone. */
  children: ReactNode;
};

/** Browsers take this long to fade a window in, Android a little less once it has begun. */
const FADE = 250;
/** Nobody reads what there is to choose, and taps on it, any sooner. A second tap, say of the impatient, does. */
const READING = 600;

/**
 * A layer over the page that fades in and out, clear of the system's bars and the keyboard. It goes while another page
 * is in front. Until it has come in, or its choices can have been read, it takes no press: the second of two taps would
 * choose what nobody has seen.
 */
export function FadingModal({
  visible: wanted = false,
  label,
  backdrop,
  onRequestClose,
  isChoice = false,
  children,
}: FadingModalProps) {
  const inFront = use(PageInFront);
  const visible = wanted && inFront;
  const name = { 'aria-label': label } as Partial<ModalProps>;
  const { backgroundColor, ...layout } = StyleSheet.flatten([{ flex: 1 }, backdrop]);
  // Browsers give the focus back by themselves, but not when an input of the window took it at once.
  const [last, setLast] = useState<{ visible: boolean; openings: number; opener?: HTMLElement }>({
    visible: false,
    openings: 0,
  });
  if (last.visible !== visible) {
    const opener = globalThis.document?.activeElement as HTMLElement;
    setLast(visible ? { visible, opener, openings: last.openings + 1 } : { ...last, visible });
  }

  const { hasTurn, onGone } = useTurn(visible);
  const isUp = visible && hasTurn;
  const area = useRef<View>(null);
  const content = useRef<View>(null);
  const isComingIn = useRef<() => boolean>(() => false);
  useLayoutEffect(() => {
    if (!isUp) return;
    isComingIn.current = keepOff(content.current, isChoice ? READING : FADE);
    return noteNewFront;
  }, [isUp, isChoice]);

  return (
    <Modal
      // Browsers stack windows in the order in which they were made, not opened.
      key={Platform.OS === 'web' ? last.openings : undefined}
      transparent
      statusBarTranslucent
      navigationBarTranslucent
      animationType="fade"
      visible={isUp}
      onRequestClose={onRequestClose}
      // Browsers would do so by themselves, but a moment later: a tap on another field in between would be lost.
      onShow={() => area.current && enterWindow(area.current)}
      onDismiss={() => {
        onGone?.();
        returnFocus(last.opener);
      }}
      {...name}
    >
      {/* Before the children, so that a window among them is asked first. */}
      {visible && <TakeBack onPress={onRequestClose} />}
      <View
        ref={area}
        style={{ flex: 1 }}
        onStartShouldSetResponderCapture={() => isComingIn.current()}
        // Else browsers click on what lies under the finger when it lifts.
        onResponderRelease={event => event.preventDefault()}
      >
        <ClearArea top background={backgroundColor}>
          <View ref={content} style={layout}>
            <WindowsInTurn>{children}</WindowsInTurn>
          </View>
        </ClearArea>
      </View>
    </Modal>
  );
}

/** Keeps presses off the content for so long, and gives back what says whether it still does. */
function keepOff(content: View | null, ms: number) {
  if (Platform.OS !== 'web') {
    const since = Date.now();
    // A phone whose clock is set back would take no press until it has caught up.
    return () => Math.abs(Date.now() - since) < ms;
  }
  // The browser alone counts: a second clock would end a little later, and lose a tap that is meant.
  const guard = (content as unknown as HTMLElement).animate({ pointerEvents: ['none', 'none'] }, ms);
  // Left alone, it counts from the frame of the press. A slow phone has yet to draw the window then.
  guard.pause();
  requestAnimationFrame(() => requestAnimationFrame(() => guard.play()));
  return () => guard.playState !== 'finished';
}

/** Phones hand Back to the window in front by themselves; browsers don't. */
function TakeBack({ onPress }: { onPress?: () => void }) {
  const onBack = useEffectEvent(() => {
    onPress?.();
    return true;
  });
  useEffect(() => backButton.onPress(() => onBack()), []);
  return null;
}
