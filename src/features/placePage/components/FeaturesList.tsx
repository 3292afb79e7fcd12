/*
 * Renders features as animated rows, each with a face icon, a title, a short description and an
 * action icon. The list holds no state: the caller says which feature is loading and receives the
 * pressed one. Appearance comes from the page's theme styles unless the caller passes its own.
 */
import { View, type StyleProp, type TextStyle, type ViewStyle } from 'react-native';
import type { FeatureRecord } from '@/api/records';
import { Icon } from '@/ui/icons/Icon';
import { Loader } from '@/ui/loaders/Loader';
import { AnimatedListItem, type AnimatedListItemProps } from '@/ui/rows/AnimatedListItem';
import { stylize, stylizeConst } from './mainPageStyles';

type FeaturesListProps = {
  features: FeatureRecord[];
  /**
   * Asked for each row on every render. While it is true, a loader takes the place of the action
   * icon, but the row still passes presses on to `onPress`.
   */
  isLoading: (feature: FeatureRecord) => boolean;
  onPress: (feature: FeatureRecord) => void;
  actionType?: AnimatedListItemProps['actionType'];
  /**
   * A style given here replaces the default one entirely; the two are not merged.
   */
  rowStyle?: StyleProp<ViewStyle>;
  titleStyle?: StyleProp<TextStyle>;
  textStyle?: StyleProp<TextStyle>;
};

/** What there is to do at an event or a venue, one row each. The rows slide in one after another. */
export function FeaturesList({
  features,
  isLoading,
  onPress,
  actionType = 'WIDE',
  rowStyle = stylize('listItem'),
  titleStyle = stylize('textTitleList'),
  textStyle = stylize('textDescriptionList'),
}: FeaturesListProps) {
  // The first row waits one step, the next two: with a delay of 50 the rows start at 50, 100 and
  // 150. Without the theme's value all of them start at 0.
  const delay = stylizeConst<number>('LIST_ITEM_ANIMATION_DELAY') ?? 0;
  return (
    <View style={stylize('listWrapper')}>
      {features.map((feature, index) => (
        <AnimatedListItem
          key={feature.id}
          actionType={actionType}
          faceIcon={<FaceIcon name={feature.icon} />}
          actionIcon={
            <View style={stylize('listAction')}>
              {isLoading(feature) ? <Loader isMainPage style={stylize('listItemLoader')} /> : <ActionIcon />}
            </View>
          }
          actionLabel={feature.name}
          titleText={feature.name}
          contentText={feature.shortDescription}
          style={rowStyle}
          titleStyle={titleStyle}
          contentStyle={textStyle}
          animationDelay={(index + 1) * delay}
          onPress={() => onPress(feature)}
        />
      ))}
    </View>
  );
}

/**
 * The glyph's name comes from the feature, while library, size and colour are common to all rows.
 */
const FaceIcon = ({ name }: { name: string | undefined }) => (
  <Icon
    lib={stylizeConst('ICON_LIST_FACE_LIBRARY')}
    name={name}
    size={stylizeConst('SIZE_LIST_FACE_ICON')}
    color={stylizeConst('COLOR_LIST_FACE_ICON')}
    style={stylize('listFaceIcon')}
  />
);

const ActionIcon = () => (
  <Icon
    lib={stylizeConst('ICON_LIST_ACTION_LIBRARY')}
    name={stylizeConst('ICON_LIST_ACTION_NAME')}
    size={stylizeConst('SIZE_LIST_ACTION_ICON')}
    color={stylizeConst('COLOR_LIST_ACTION_ICON')}
    style={stylize('listActionIcon')}
  />
);
