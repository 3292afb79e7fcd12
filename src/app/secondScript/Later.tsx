import type { ComponentProps, ComponentType, ReactNode } from 'react';
import { ErrorBoundary } from '@/ui/ErrorBoundary';
import { useSecondScript } from './loadSecondScript';
import type * as secondScript from './secondScript';

type Pieces = Pick<
  typeof secondScript,
  'DrawerContent' | 'MinimizedCart' | 'MinimizedOrderStatus' | 'ProductOptionsModal' | 'CardPaymentHost'
>;

type LaterProps<Piece extends keyof Pieces> = ComponentProps<Pieces[Piece]> & {
  piece: Piece;
  /** Drawn until it is there. */
  meanwhile?: ReactNode;
  /** When this changes, a piece that could not be drawn gets another chance. */
  retryWith?: unknown;
};

/** The place of a piece of the shell that comes with the pages. */
export function Later<Piece extends keyof Pieces>({
  piece,
  meanwhile,
  retryWith,
  ...props
}: LaterProps<Piece>) {
  const Drawn = useSecondScript()?.[piece] as ComponentType<typeof props> | undefined;
  if (!Drawn) return meanwhile;
  return (
    <ErrorBoundary place={piece} retryWith={retryWith}>
      <Drawn {...props} />
    </ErrorBoundary>
  );
}
