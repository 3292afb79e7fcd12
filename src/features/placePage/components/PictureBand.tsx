import { useState, type ReactNode } from 'react';
import { View } from 'react-native';
import { config } from '@/core/config/config';
import { getLocalImageUrl } from '@/features/catalogue/rules/getLocalImageUrl';
import { DiagonalImage } from '@/ui/diagonal/DiagonalImage';
import { DiagonalList } from '@/ui/diagonal/DiagonalList';

type PictureBandProps = {
  imageUrl?: string | null;
  /** Long texts make it higher. */
  height: number;
  cutOnTheTop?: boolean;
  /** Where the texts stand: the picture is darker there, so that they stay legible. */
  textsAt: keyof typeof shades;
  children: ReactNode;
};

/** What the edges of a tilted band take from its content. */
const tiltedEdges = 40;

/** A picture across an event's or a venue's page, with what stands on it. */
export function PictureBand({ imageUrl, height, cutOnTheTop, textsAt, children }: PictureBandProps) {
  const [contentHeight, setContentHeight] = useState(0);
  const edges = config.UI_CONFIG.DiagonalImages.enabled ? tiltedEdges : 0;
  const itemHeight = Math.max(height, contentHeight + edges);
  return (
    <DiagonalList itemHeight={itemHeight} cutOnTheTop={cutOnTheTop}>
      <DiagonalImage uri={getLocalImageUrl(imageUrl)} itemHeight={itemHeight} shade={shades[textsAt]}>
        <View
          style={{ minHeight: height - edges }}
          onLayout={({ nativeEvent }) => setContentHeight(nativeEvent.layout.height)}
        >
          {children}
        </View>
      </DiagonalImage>
    </DiagonalList>
  );
}

const shades = {
  top: 'linear-gradient(rgba(0, 0, 0, 0.72) 70%, rgba(0, 0, 0, 0.2))',
  bottom: 'linear-gradient(rgba(0, 0, 0, 0.2), rgba(0, 0, 0, 0.65) 40%)',
  everywhere: 'linear-gradient(rgba(0, 0, 0, 0.45), rgba(0, 0, 0, 0.45))',
};
