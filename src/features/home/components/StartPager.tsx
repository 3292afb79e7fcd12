import { startTransition, Suspense, useEffect, useState, type ReactElement } from 'react';
import type { PagerProps } from '@/platform/Pager/contract';
import { Pager } from '@/platform/Pager/Pager';
import { Loader } from '@/ui/loaders/Loader';
import { stylize } from './startPageStyles';

type StartPagerProps = Pick<PagerProps, 'ref' | 'initialPage' | 'onPageSelected'> & { pages: ReactElement[] };

/** The tabs' pages side by side. The one that the guest sees is drawn first, the others right after it. */
export function StartPager({ pages, ...pager }: StartPagerProps) {
  const [allPages, setAllPages] = useState(false);
  // Not a deferred value, which would have them all drawn ahead with the page.
  useEffect(() => startTransition(() => setAllPages(true)), []);
  return (
    <Pager {...pager}>
      {pages.map((page, index) => (
        <Suspense key={page.key} fallback={<Loader style={stylize('page')} />}>
          {(allPages || index === pager.initialPage) && page}
        </Suspense>
      ))}
    </Pager>
  );
}
