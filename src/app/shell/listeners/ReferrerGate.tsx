import type { ReactNode } from 'react';

export function ReferrerGate({ children }: { children: ReactNode }) {
  return children;
}
