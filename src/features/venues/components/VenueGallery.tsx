import type { VenueRecord } from '@/api/records';
import { texts } from '@/core/texts/texts';
import { PictureBand } from '@/features/placePage/components/PictureBand';
import { Text } from '@/ui/Text';
import { Touchable } from '@/ui/Touchable';
import { ArrowLink } from './ArrowLink';
import { stylize } from './venuePageStyles';

/** The first picture of a venue's gallery, which leads to all of them. */
export function VenueGallery({ gallery, open }: { gallery: VenueRecord['pictures']; open: () => void }) {
  const first = gallery?.[0];
  if (!first) return null;
  return (
    <PictureBand
      imageUrl={first.imageUrl}
      height={Number(stylize('gallery').height)}
      cutOnTheTop
      textsAt="everywhere"
    >
      <Touchable style={stylize('galleryContent')} onPress={open}>
        <Text style={stylize('galleryTitle')}>{texts.venueGalleryBlockTitle}</Text>
        <ArrowLink on="picture" text={texts.openGalleryLink} />
      </Touchable>
    </PictureBand>
  );
}
