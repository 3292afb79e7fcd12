import { Suspense, useEffect } from 'react';
import { Modal } from 'react-native';
import { lazyComponent } from '@/platform/lazyComponent';
import { backButton } from '@/platform/backButton/backButton';
import { useWatched } from '@/platform/watched';
import { cancelRun, openRun, type CardRun } from '@/platform/cardPayment/cardPayment';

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
