import { Text } from '@/ui/Text';
import { stylize } from '../couponStyles';

/** What a `PictureRow` says, a line each. */
export const RowTexts = ({ title, description }: { title: string; description?: string }) => (
  <>
    <Text numberOfLines={1} style={stylize('couponListItemTitle')}>
      {title}
    </Text>
    <Text numberOfLines={1} style={stylize('couponListItemDescription')}>
      {description}
    </Text>
  </>
);
