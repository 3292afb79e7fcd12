/*
 * Shows list rows, tilted bands and the empty page with fixed contents, to be judged by eye.
 * Nothing here keeps state, and the handlers do nothing. The rows are generated from the action
 * types that the row component itself publishes, so each layout appears with the same texts and
 * icons and only the layout differs.
 */
import { StyleSheet, View } from 'react-native';
import { baseStyles } from '@/theme/baseStyles';
import { DiagonalImage } from '@/ui/diagonal/DiagonalImage';
import { DiagonalList } from '@/ui/diagonal/DiagonalList';
import { EmptyPage } from '@/ui/emptyPage/EmptyPage';
import { Icon } from '@/ui/icons/Icon';
import { IconLibs } from '@/ui/icons/IconLibs';
import { AnimatedListItem } from '@/ui/rows/AnimatedListItem';
import { rowConstants } from '@/ui/rows/rowConstants';
import { Text } from '@/ui/Text';
import { GallerySection } from './GallerySection';

/**
 * The parts ask for handlers, but here a press has nowhere to lead.
 */
const noop = () => {};
/**
 * Taken from the component, so that the gallery uses the same values as the row does when it
 * chooses its layout.
 */
const { WIDE, NARROW, DOUBLED } = AnimatedListItem.actionTypes;

/** Rows, tilted bands and the page in place of a list. */
export function ListsGallery() {
  // Each row waits 200 ms longer than the one before: indexes 0, 1 and 2 give 200, 400 and 600, so
  // they come in one after another. The bands get an empty image source, which leaves the title
  // without a picture behind it. The empty page appears twice, once with its message and once
  // loading.
  return (
    <>
      <GallerySection title="List rows" style={styles.rows}>
        {[WIDE, NARROW, DOUBLED].map((actionType, index) => (
          <AnimatedListItem
            key={actionType}
            actionType={actionType}
            titleText={`${actionType} row`}
            contentText="First line"
            additionText="Second line"
            faceIcon={
              <Icon
                lib={IconLibs.FontAwesomeIcon}
                name="ticket"
                size={rowConstants.FACE_ICON_SIZE}
                style={{ marginHorizontal: rowConstants.ICON_HORIZONTAL_MARGIN }}
              />
            }
            actionIcon={
              <Icon
                lib={IconLibs.FontAwesomeIcon}
                name={rowConstants.ANGLE_ICON_NAME}
                size={rowConstants.ACTION_ICON_SIZE}
              />
            }
            actionLabel="Open"
            animationDelay={200 * (index + 1)}
            onPress={noop}
            onDataPress={noop}
          />
        ))}
      </GallerySection>
      <GallerySection title="Diagonal list" style={styles.clipped}>
        <DiagonalList itemHeight={160} cutOnTheTop>
          {['First band', 'Second band'].map(title => (
            <DiagonalImage key={title} itemHeight={160} uri={{}}>
              <View style={styles.centred}>
                <Text style={baseStyles().textImageTitle}>{title}</Text>
              </View>
            </DiagonalImage>
          ))}
        </DiagonalList>
      </GallerySection>
      <GallerySection title="Empty page">
        <View style={styles.page}>
          <EmptyPage isLoading={false} text="Loading failed. Please try again." callBack={noop} />
        </View>
        <View style={styles.page}>
          <EmptyPage isLoading text="" color="gray" callBack={noop} />
        </View>
      </GallerySection>
    </>
  );
}

/**
 * The empty page gets a fixed height, since inside a scrolling page there is no screen height for
 * it to fill. Clipping keeps the bands and the empty page from painting over neighbouring
 * sections.
 */
const styles = StyleSheet.create({
  rows: { paddingHorizontal: 12 },
  clipped: { overflow: 'hidden' },
  centred: { flex: 1, alignItems: 'center', justifyContent: 'center' },
  page: { height: 220, overflow: 'hidden' },
});
