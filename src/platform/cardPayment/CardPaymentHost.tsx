/*
 * Shows the card form over the app while a run is open. Closing goes through `cancelRun`, which
 * empties `openRun` and so takes the window away.
 */
import { Suspense, useEffect } from 'react';
import { Modal } from 'react-native';
import { lazyComponent } from '@/core/helpers/lazyComponent';
import { backButton } from '../backButton/backButton';
import { useWatched } from '../watched';
import { cancelRun, openRun, type CardRun } from './cardPayment';

/**
 * Loaded with the first run; Back already works meanwhile, as its handler sits outside the
 * `Suspense`.
 */
const CardForm = lazyComponent(() => import('./CardForm').then(form => form.default));

/** The place of the card form, once in the app's root. */
export function CardPaymentHost() {
  const run = useWatched(openRun);
  return run && <CardWindow run={run} />;
}

function CardWindow({ run }: { run: CardRun }) {
  useEffect(
    () =>
      backButton.onPress(() => {
        cancelRun(run);
        // True even when a reported run can't be cancelled: Back must not leave the app while the
        // payment is on its way.
        return true;
      }),
    [run],
  );
  return (
    <Modal transparent animationType="fade" onRequestClose={() => cancelRun(run)}>
      <Suspense fallback={null}>
        <CardForm run={run} />
      </Suspense>
    </Modal>
  );
}
