/*
 * Draws a modal with the card form for as long as `openRun` holds a run, and nothing otherwise.
 * Closing the window cancels that run; no visibility state is kept here, so the watched store
 * alone decides.
 */
import { cancelRun, openRun, type CardRun } from '@/platform/cardPayment/cardPayment';
import { systemLook } from '@/platform/systemLook';
import { useWatched } from '@/platform/watched';
import { FadingModal } from '@/ui/modals/FadingModal';
import { CardForm, headingOf } from './CardForm';

/** The place of the card form, once in the app's root. */
export function CardPaymentHost() {
  const run = useWatched(openRun);
  return run && <CardWindow run={run} />;
}

function CardWindow({ run }: { run: CardRun }) {
  return (
    <FadingModal
      visible
      label={headingOf(run)}
      backdrop={{ backgroundColor: systemLook.shade }}
      onRequestClose={() => cancelRun(run)}
    >
      <CardForm run={run} />
    </FadingModal>
  );
}
