import { texts } from '@/core/texts/texts';
import { IconButton } from '../IconButton';
import { IconLibs } from '../IconLibs';
import { stylizeConst } from './emptyPageStyles';

/** A brand without a look for this page still gets an icon to press. */
export function EmptyPageRetryIcon({ callBack }: { callBack: () => void }) {
  return (
    <IconButton
      aria-label={texts.tryAgainButton}
      lib={stylizeConst('ICON_EMPTY_PAGE_LIBRARY') ?? IconLibs.MaterialIcon}
      name={stylizeConst('ICON_EMPTY_PAGE_NAME') ?? 'refresh'}
      size={stylizeConst('ICON_EMPTY_PAGE_SIZE')}
      color={stylizeConst('ICON_EMPTY_PAGE_COLOR')}
      onPress={callBack}
    />
  );
}
