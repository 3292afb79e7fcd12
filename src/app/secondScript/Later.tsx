import { ErrorBoundary } from '@/ui/ErrorBoundary';
import { useSecondScript } from './loadSecondScript';

type Piece = 'MinimizedCart' | 'MinimizedOrderStatus' | 'ProductOptionsModal' | 'CardPaymentHost';

/** The place of a piece of the shell that comes with the pages. */
export function Later({ piece }: { piece: Piece }) {
  const Drawn = useSecondScript()?.[piece];
  return (
    Drawn && (
      <ErrorBoundary place={piece}>
        <Drawn />
      </ErrorBoundary>
    )
  );
}
