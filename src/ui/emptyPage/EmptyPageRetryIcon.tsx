import { texts } from '@/core/texts/texts';
import { iconsOf } from '@/theme/iconsOf';
import { RetryButton } from '../buttons/RetryButton';
import { IconLibs } from '../icons/IconLibs';
import { stylizeConst } from './emptyPageStyles';

/** A brand without a look for this page still gets an icon to press. */
export function EmptyPageRetryIcon({ callBack }: { callBack: () => void }) {
  const icon = iconsOf(stylizeConst)('EMPTY_PAGE');
  return (
    <RetryButton
      aria-label={texts.tryAgainButton}
      {...icon}
      lib={icon.lib ?? IconLibs.MaterialIcon}
      name={icon.name ?? 'refresh'}
      onPress={callBack}
    />
  );
}
