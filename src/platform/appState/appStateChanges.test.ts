/*
 * Runs each pair of reports through both checks at once, so that no pair counts as coming back and
 * leaving together. A null or unknown earlier state gives neither.
 */
import { appBecomesActive, appBecomesInactive } from './appStateChanges';

it.each([
  ['active', 'background', false, true],
  ['active', 'inactive', false, true],
  ['inactive', 'active', true, false],
  ['background', 'active', true, false],
  ['inactive', 'background', false, false],
  ['active', 'active', false, false],
  [null, 'active', false, false],
  ['unknown', 'background', false, false],
])('from %s to %s: comes back %s, leaves %s', (previous, next, comesBack, leaves) => {
  expect([appBecomesActive(previous, next), appBecomesInactive(previous, next)]).toEqual([comesBack, leaves]);
});
