/*
 * Shows the error with a button, and resets the navigator to LoadingPage on a press or when a lost
 * connection returns. The connectivity listener lives as long as the screen is mounted. The
 * request status from the store only tells the button whether loading is under way.
 */
import { useEffect, useEffectEvent } from 'react';
import { selectStartDataRequestStatus } from '@/core/config/selectors';
import type { ScreenProps } from '@/core/navigation/Navigator';
import { routeTo } from '@/core/navigation/routeTo';
import { useAppSelector } from '@/core/state/hooks';
import { isLoading } from '@/core/state/outcomes/requestStatus';
import { texts } from '@/core/texts/texts';
import { connectivity } from '@/platform/connectivity/connectivity';
import type { Connection } from '@/platform/connectivity/contract';
import { ContainerView } from '@/ui/layout/ContainerView';
import { DropIn } from '@/ui/DropIn';
import { ErrorText } from '../components/ErrorText';
import { stylize } from '../components/networkErrorStyles';
import { TryAgainButton } from '../components/TryAgainButton';

const validNetStatuses: Connection['type'][] = ['wifi', 'cellular'];

/** The start data could not be loaded. The app starts anew by the button, or by itself when it comes online. */
export function NetworkError({ navigator }: ScreenProps) {
  const status = useAppSelector(selectStartDataRequestStatus);
  // An effect event lets the listener, subscribed only once, reach the navigator of the latest
  // render without being a dependency of the effect.
  const reload = useEffectEvent(() => navigator.resetTo(routeTo('LoadingPage')));

  useEffect(() => {
    // Undefined until the first report, so a phone that is online already when the screen opens
    // does not reload.
    let wasConnected: boolean | undefined;
    return connectivity.onChange(({ isConnected, type }) => {
      // Compared before the old value is overwritten: offline and then wifi reloads once, and a
      // later change to cellular finds true and does nothing.
      const cameOnline = isConnected && wasConnected === false;
      wasConnected = isConnected;
      if (cameOnline && validNetStatuses.includes(type)) reload();
    });
  }, []);

  return (
    <ContainerView styleContainer={stylize('pageContainer')}>
      <DropIn style={stylize('errorTextWrapper')}>
        <ErrorText text={texts.networkErrorText} />
        <TryAgainButton
          appStartDataLoading={isLoading(status)}
          reloadStartData={() => navigator.resetTo(routeTo('LoadingPage'))}
        />
      </DropIn>
    </ContainerView>
  );
}
