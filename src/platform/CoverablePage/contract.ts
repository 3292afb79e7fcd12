import type { ReactNode } from 'react';

/** What lies below a drawer. Phones keep hands off it by themselves while it is covered. */
export interface CoverablePageProps {
  covered: boolean;
  /** The guest presses Escape while the page is covered. */
  onEscape(): void;
  children: ReactNode;
}
