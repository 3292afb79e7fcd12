import { useState, type ReactNode } from 'react';
import { Image, StyleSheet, View, type ColorValue } from 'react-native';
import { pictureFill } from '../pictureFill';

type PageBackgroundProps = {
  backgroundConfig: { uri?: string | null; backgroundColor?: ColorValue | null };
  children?: ReactNode;
};

/** What lies behind a card: a picture, and a colour while that isn't there or when it can't be had. */
export function PageBackground({ backgroundConfig, children }: PageBackgroundProps) {
  const { uri, backgroundColor } = backgroundConfig;
  const [hasFailed, setFailed] = useState(false);
  return (
    <View style={[styles.fullSize, !!backgroundColor && { backgroundColor }]}>
      {!!uri && !hasFailed && (
        <Image
          aria-hidden
          source={{ uri }}
          resizeMode="cover"
          resizeMethod="resize"
          style={pictureFill}
          onError={() => setFailed(true)}
        />
      )}
      {children}
    </View>
  );
}

const styles = StyleSheet.create({ fullSize: { flex: 1 } });
