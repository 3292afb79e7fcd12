/*
 * Picks the indicator by platform: `IosLoader` on iOS, `StartProgressBar` everywhere else,
 * browsers included.
 */
import { Platform } from 'react-native';
import { IosLoader, type IosLoaderProps } from './IosLoader';
import { StartProgressBar, type StartProgressBarProps } from './StartProgressBar';

type LoaderProps = StartProgressBarProps & IosLoaderProps;

/** The busy indicator of lists, pages and buttons. */
export function Loader({ isGroupedEvent, isMainPage, ...props }: LoaderProps) {
  // The two page flags are already taken out of `props`, as only the iOS indicator uses them.
  if (Platform.OS !== 'ios') return <StartProgressBar {...props} />;
  return <IosLoader {...props} isGroupedEvent={isGroupedEvent} isMainPage={isMainPage} />;
}
