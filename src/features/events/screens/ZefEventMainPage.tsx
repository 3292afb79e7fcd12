import { View } from 'react-native';

/** A place for a brand's own event page. */
export const ZefEventMainPage = () => <View style={{ flex: 1 }} />;
