import { texts } from '@/core/texts/texts';
import { IconButton } from '../IconButton';
import { stylizeConst } from './emptyPageStyles';

export function EmptyPageRetryIcon({ callBack }: { callBack: () => void }) {
  return (
    <IconButton
      aria-label={texts.tryAgainButton}
      lib={stylizeConst('ICON_EMPTY_PAGE_LIBRARY')}
      name={stylizeConst('ICON_EMPTY_PAGE_NAME')}
      size={stylizeConst('ICON_EMPTY_PAGE_SIZE')}
      color={stylizeConst('ICON_EMPTY_PAGE_COLOR')}
      onPress={callBack}
    />
  );
}
