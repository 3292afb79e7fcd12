import { Suspense, useEffect } from 'react';
import { View } from 'react-native';
import type { ScreenProps } from '@/core/navigation/Navigator';
import { NetworkError } from '@/features/failedStart/screens/NetworkError';
import { Loader } from '@/ui/loaders/Loader';
import { loadSecondScript, useSecondScript } from '../secondScript/loadSecondScript';
import { LoadingPage } from '../start/LoadingPage';
import { PageBoundary } from './PageBoundary';

/** Nearly all pages are one script: what they share is in it once, and no tap waits for the network. */
function LaterPage(props: ScreenProps) {
  const script = useSecondScript();
  useEffect(() => void loadSecondScript(), []);
  return script ? <script.Page {...props} /> : <Loader style={page} />;
}

/** Two come with the first script: one is the first page, the other must show without a connection. */
function Page({ route, ...props }: ScreenProps) {
  if (route.title === 'LoadingPage') return <LoadingPage {...props} route={route} />;
  if (route.title === 'NetworkError') return <NetworkError {...props} route={route} />;
  return <LaterPage {...props} route={route} />;
}

const page = { flex: 1 } as const;

/** Draws a route's screen. */
export function RouteRenderer(props: ScreenProps) {
  return (
    <View testID="page" style={page}>
      <PageBoundary page={props}>
        <Suspense fallback={<Loader style={page} />}>
          <Page {...props} />
        </Suspense>
      </PageBoundary>
    </View>
  );
}
