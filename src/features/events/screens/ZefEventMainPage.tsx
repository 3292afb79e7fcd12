import { View } from 'react-native';

declare module '@/core/navigation/RouteRecord' {
  interface RouteParams {
    ZefEventMainPage: RouteParams['MainPage'];
  }
}

/** A place for a brand's own event page. */
export const ZefEventMainPage = () => <View style={{ flex: 1 }} />;
