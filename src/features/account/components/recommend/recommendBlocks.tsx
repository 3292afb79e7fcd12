import { Text } from '@/ui/Text';
import { stylize } from './recommendStyles';

export const RecommendTitleBlock = ({ title }: { title: string }) => (
  <Text style={stylize('title')}>{title}</Text>
);

export const RecommendDescriptionBlock = ({ description }: { description: string }) => (
  <Text style={stylize('description')}>{description}</Text>
);

export const RecommendSubTitleBlock = ({ subTitle }: { subTitle: string }) => (
  <Text style={stylize('subTitle')}>{subTitle}</Text>
);

/** The guest may copy it by hand. */
export const RecommendCodeBlock = ({ code }: { code: string }) => (
  <Text selectable style={stylize('code')}>
    {code}
  </Text>
);
