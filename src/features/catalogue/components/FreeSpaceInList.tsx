import { View } from 'react-native';

const space = { height: 100 } as const;

/** Keeps the end of a list clear of the bars that lie over the page. */
export const FreeSpaceInList = () => <View style={space} />;
