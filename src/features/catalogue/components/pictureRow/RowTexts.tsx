import { Text } from '@/ui/Text';
import { stylize } from './pictureRowStyles';

/** What a `PictureRow` says, a line each. */
export const RowTexts = ({ title, description }: { title: string; description?: string }) => (
  <>
    <Text numberOfLines={1} style={stylize('title')}>
      {title}
    </Text>
    <Text numberOfLines={1} style={stylize('description')}>
      {description}
    </Text>
  </>
);
