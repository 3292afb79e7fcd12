import { Suspense } from 'react';
import { View } from 'react-native';
import type { ScreenProps } from '@/core/navigation/Navigator';
import { Loader } from '@/ui/Loader';
import { PageBoundary } from './PageBoundary';
import { findScreen } from './pageRegistry';

const page = { flex: 1 } as const;

/** Draws a route's screen; an empty page when it has none. */
export function RouteRenderer(props: ScreenProps) {
  const Screen = findScreen(props.route);
  return (
    <View style={page}>
      {Screen && (
        <PageBoundary page={props}>
          <Suspense fallback={<Loader style={page} />}>
            <Screen {...props.route.pageProps} {...props} />
          </Suspense>
        </PageBoundary>
      )}
    </View>
  );
}
