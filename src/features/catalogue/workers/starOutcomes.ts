/*
 * Answers the server's reply to starring an event or a venue with a toast, and for an event also
 * brings the current event in the store up to date. The watchers at the bottom bind each success
 * action to its handler; both handlers do nothing when the reply is empty.
 */
import type { ActionOf } from '@/core/state/Actions';
import { actionTypes } from '@/core/state/actionTypes';
import { put, read } from '@/core/state/workers/effects';
import { every, type Watcher } from '@/core/state/workers/watch';
import { texts } from '@/core/texts/texts';
import { starCurrentEvent } from '@/features/dataSource/state/mainReducer';
import { selectCurrentEvent } from '@/features/dataSource/state/mainSelectors';
import { toast } from '@/platform/toast/toast';

function* confirmEvent({ serverResponse: star }: ActionOf<'STAR_EVENT_SUCCESS'>) {
  if (!star) return;
  const current = yield* read(selectCurrentEvent);
  // The guest may have moved on to another event before the reply came, so the flag is written
  // only if the ids still match. The toast below is shown either way.
  if (current?.id === star.eventId) yield* put(starCurrentEvent(star.starred));
  toast.show(star.starred ? texts.addInBookmarksText : texts.removeInBookmarksText);
}

function confirmVenue({ serverResponse: star }: ActionOf<'STAR_VENUE_SUCCESS'>) {
  if (star) toast.show(star.starred ? texts.venueStarred : texts.venueUnStarred);
}

/** The guest learns of a star also after leaving its page, and once, however many pages show it. */
export const starOutcomes: Watcher[] = [
  every(actionTypes.STAR_EVENT_SUCCESS, confirmEvent),
  every(actionTypes.STAR_VENUE_SUCCESS, confirmVenue),
];
