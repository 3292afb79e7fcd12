import { Platform, type LayoutRectangle } from 'react-native';
import { CloseIcon } from './CloseIcon';
import { stylizeConst } from './modalWindowStyles';

type ModalCloseIconProps = {
  closeIconRequired?: boolean;
  /** Where the window lies in the box that also holds this icon. */
  windowLayout?: LayoutRectangle | null;
  onPress?: () => void;
};

/** The close button over the top right corner of a window, from the window's first layout on. */
export function ModalCloseIcon({ closeIconRequired, windowLayout, onPress }: ModalCloseIconProps) {
  if (!closeIconRequired || !windowLayout) return null;

  const padding = stylizeConst<number>('PADDING_MODAL_TITLE_CONTAINER') ?? 0;
  const [dx, dy] = Platform.OS === 'ios' ? [2 * padding, padding + 8] : [20, 20];
  const { x, y, width } = windowLayout;
  return <CloseIcon style={{ left: x + width - dx, top: y - dy }} onPress={onPress} />;
}
