import { useState, type ReactNode } from 'react';
import { Platform, StyleSheet, View } from 'react-native';
import { DiagonalImage } from '@/ui/diagonal/DiagonalImage';
import { DiagonalList } from '@/ui/diagonal/DiagonalList';
import { getLocalImageUrl } from '../getLocalImageUrl';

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
const edges = 40;

/** A picture across an event's or a venue's page, with what stands on it. */
export function PictureBand({ imageUrl, height, cutOnTheTop, textsAt, children }: PictureBandProps) {
  const [contentHeight, setContentHeight] = useState(0);
  const itemHeight = Math.max(height, contentHeight + edges);
  return (
    <DiagonalList itemHeight={itemHeight} cutOnTheTop={cutOnTheTop}>
      <View>
        <DiagonalImage uri={getLocalImageUrl(imageUrl)} itemHeight={itemHeight} />
        <View style={[StyleSheet.absoluteFill, shades[textsAt]]} />
        <DiagonalImage diagonalType="View" itemHeight={itemHeight} style={StyleSheet.absoluteFill}>
          <View
            style={{ minHeight: height - edges }}
            onLayout={({ nativeEvent }) => setContentHeight(nativeEvent.layout.height)}
          >
            {children}
          </View>
        </DiagonalImage>
      </View>
    </DiagonalList>
  );
}

const shade = (gradient: string) =>
  Platform.OS === 'web' ? { backgroundImage: gradient } : { experimental_backgroundImage: gradient };

const shades = {
  top: shade('linear-gradient(rgba(0, 0, 0, 0.65) 60%, rgba(0, 0, 0, 0.2))'),
  bottom: shade('linear-gradient(rgba(0, 0, 0, 0.2), rgba(0, 0, 0, 0.65) 40%)'),
  everywhere: shade('linear-gradient(rgba(0, 0, 0, 0.45), rgba(0, 0, 0, 0.45))'),
};
