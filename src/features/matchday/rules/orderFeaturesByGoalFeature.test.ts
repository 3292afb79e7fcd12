import type { FeatureRecord } from '@/api/records';
import { orderFeaturesByGoalFeature } from './orderFeaturesByGoalFeature';

const feature = (id: string, type = 'core/products'): FeatureRecord => ({ id, name: id, type });
const contest = (id: string) => feature(id, 'game/openinggoal');

it.each([
  [
    'brings the first contest to the top before the event starts',
    1000,
    ['goal', 'beer', 'tickets', 'second'],
  ],
  ['keeps the order once it has started', -1000, ['beer', 'tickets', 'goal', 'second']],
])('%s', (_, startsIn, expected) => {
  const features = [feature('beer'), feature('tickets'), contest('goal'), contest('second')];
  const ordered = orderFeaturesByGoalFeature(features, { startTime: Date.now() + startsIn });
  expect(ordered.map(({ id }) => id)).toEqual(expected);
});
