import { useImperativeHandle, useLayoutEffect } from 'react';
import type { PagerProps } from './contract';

/** Where the pager below stands, and a guest's swipe. */
export const testPager = { page: 0, swipeTo: (_page: number) => {} };

/** For tests of pages: a pager that has arrived as soon as it is told to move. */
export function Pager({ children, initialPage = 0, onPageSelected, ref }: PagerProps) {
  const show = (page: number) => {
    if (page === testPager.page) return;
    testPager.page = page;
    onPageSelected?.(page);
  };
  useImperativeHandle(ref, () => ({ setPage: show }));
  useLayoutEffect(() => void (testPager.page = initialPage), [initialPage]);
  useLayoutEffect(() => void (testPager.swipeTo = show));
  return children;
}
