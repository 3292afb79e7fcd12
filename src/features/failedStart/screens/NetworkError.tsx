import { useEffect, useEffectEvent, useRef } from 'react';
import { isOnTop } from '@/core/navigation/isOnTop';
import type { ScreenProps } from '@/core/navigation/Navigator';
import { selectRoute } from '@/core/navigation/routerReducer';
import { routeTo } from '@/core/navigation/routeTo';
import { getAppStartData, selectStartDataRequestStatus } from '@/core/session/selectors';
import { useAppSelector } from '@/core/state/hooks';
import { isLoading } from '@/core/state/outcomes/requestStatus';
import { useStoreChange } from '@/core/state/useStoreChange';
import { texts } from '@/core/texts/texts';
import { connectivity } from '@/platform/connectivity/connectivity';
import type { Connection } from '@/platform/connectivity/contract';
import { DropIn } from '@/ui/DropIn';
import { ContainerView } from '@/ui/layout/ContainerView';
import { ErrorText } from '../components/ErrorText';
import { stylize } from '../components/networkErrorStyles';
import { TryAgainButton } from '../components/TryAgainButton';

const validNetStatuses: Connection['type'][] = ['wifi', 'cellular'];

/** The start data could not be loaded. The app starts anew by the button, or by itself when it comes online. */
export function NetworkError({ navigator, route }: ScreenProps) {
  const status = useAppSelector(selectStartDataRequestStatus);
  /** The app has come online since the last start, or has got its data behind another page. */
  const due = useRef(false);
  const reload = () => navigator.resetTo(routeTo('LoadingPage'));
  // Not from under a ticket that the guest is showing at the gate.
  const reloadIfSeen = () => due.current && isOnTop({ navigator, route }) && reload();
  const onConnection = useEffectEvent(reloadIfSeen);

  useEffect(() => {
    let wasConnected: boolean | undefined;
    return connectivity.onChange(({ isConnected, type }) => {
      if (isConnected !== wasConnected)
        due.current = isConnected && wasConnected === false && validNetStatuses.includes(type);
      wasConnected = isConnected;
      onConnection();
    });
  }, []);
  useStoreChange(getAppStartData, data => (due.current ||= Boolean(data)));
  useStoreChange(selectRoute, reloadIfSeen);

  return (
    <ContainerView styleContainer={stylize('pageContainer')}>
      <DropIn style={stylize('errorTextWrapper')}>
        <ErrorText text={texts.networkErrorText} />
        <TryAgainButton appStartDataLoading={isLoading(status)} reloadStartData={reload} />
      </DropIn>
    </ContainerView>
  );
}
