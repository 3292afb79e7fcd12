import type { View } from 'react-native';

/** Keeps the Tab key and screen readers out of the pages that aren't seen. */
export function hidePages(pages: readonly (View | null)[], shown: number) {
  pages.forEach((page, index) => {
    if (page) (page as unknown as HTMLElement).inert = index !== shown;
  });
}
