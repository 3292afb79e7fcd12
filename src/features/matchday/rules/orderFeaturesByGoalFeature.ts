import type { EventRecord, FeatureRecord } from '@/api/records';
import { constants } from '@/core/helpers/constants';

/** As long as the guests can still guess the opening goal, that contest comes first. */
export function orderFeaturesByGoalFeature(
  features: FeatureRecord[],
  event: Pick<EventRecord, 'startTime'> | null | undefined,
) {
  const contest = features.find(({ type }) => type === constants.eventFeatureTypes.gameOpeninggoal);
  if (!contest || !event?.startTime || event.startTime <= Date.now()) return features;
  return [contest, ...features.filter(feature => feature !== contest)];
}
