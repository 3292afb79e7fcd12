import { useCallback } from 'react';
import type { VenueRecord } from '@/api/records';
import type { RouteTitle } from '@/core/navigation/_navPages';
import type { Navigator } from '@/core/navigation/Navigator';
import { selectRoute } from '@/core/navigation/routerReducer';
import { useAppStore } from '@/core/state/hooks';
import { useStoreChange } from '@/core/state/useStoreChange';
import { texts } from '@/core/texts/texts';
import { toast } from '@/platform/toast/toast';
import { CatalogueList } from '@/features/catalogue/components/CatalogueList';
import { openVenuePage } from '../navigation/openVenuePage';
import { venuesSource } from '../state/venuesSource';
import { setVenueMarketingPopUp } from '../state/venuesActions';
import { selectHighlightedVenue } from '../state/venuesSelectors';

/** The pages that show this list. On others a star is theirs to confirm. */
const startPages: RouteTitle[] = ['ZefStartPage', 'StartPage', 'MoravelStartPage'];

/** The venues, as the start pages show them. */
export function VenuesList({ navigator }: { navigator: Navigator }) {
  const store = useAppStore();

  useStoreChange(selectHighlightedVenue, star => {
    const route = selectRoute(store.getState());
    if (!star || !route || !startPages.includes(route.title)) return;
    toast.show(star.starred ? texts.venueStarred : texts.venueUnStarred);
  });

  const open = useCallback(
    (venue: VenueRecord, onReturn: () => void) => {
      const onBackPress = () => {
        onReturn();
        store.dispatch(setVenueMarketingPopUp(null));
        navigator.pop();
      };
      openVenuePage(venue, { store, navigator, params: { onBackPress } });
    },
    [store, navigator],
  );

  return (
    <CatalogueList source={venuesSource} emptyText={texts.updateVenuesList} openingTime={800} open={open} />
  );
}
