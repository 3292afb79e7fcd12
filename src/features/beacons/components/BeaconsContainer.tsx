import { useEffect, useRef, useState } from 'react';
import { selectRoute } from '@/core/navigation/routerReducer';
import { useAppSelector } from '@/core/state/hooks';
import { beaconRanging } from '@/platform/beaconRanging/beaconRanging';
import { bluetooth } from '@/platform/bluetooth/bluetooth';
import { checkLocationPermission } from '../workers/devicePosition';
import { BeaconsService } from './BeaconsService';

/** Looks for the beacons near the guest while it is wanted and allowed. It draws nothing. */
export function BeaconsContainer({ shouldBeaconsBeRendered }: { shouldBeaconsBeRendered: boolean }) {
  const wanted = shouldBeaconsBeRendered && beaconRanging.canRange;
  const started = useAppSelector(state => (selectRoute(state)?.title ?? 'LoadingPage') !== 'LoadingPage');
  const asked = useRef(false);
  const [allowed, setAllowed] = useState(false);

  // Once a run, and not over the launch picture.
  useEffect(() => {
    if (!wanted || !started || asked.current) return;
    asked.current = true;
    void checkLocationPermission()
      .then(located => located && bluetooth.requestPermission())
      .then(setAllowed);
  }, [wanted, started]);

  return wanted && allowed ? <BeaconsService /> : null;
}
