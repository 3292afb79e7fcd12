import type { ScreenProps } from '@/core/navigation/Navigator';
import { routeTo } from '@/core/navigation/routeTo';

/** Leaves the contest page, and the player cards on it, for the one preview. */
export function returnToPreview({
  navigator,
  route,
}: Pick<ScreenProps<'OpeningGoal'>, 'navigator' | 'route'>) {
  const routes = navigator.getCurrentRoutes();
  const at = routes.indexOf(route);
  if (at < 0) return;
  const below = routes[at - 1];
  if (below?.title === 'OpeningGoalPreview') return navigator.popToRoute(below);

  const { selectedFeature, backgroundImage } = route;
  const preview = routeTo('OpeningGoalPreview', {
    navTitle: selectedFeature.name,
    selectedFeature,
    backgroundImage,
  });
  if (at === routes.length - 1) navigator.replace(preview);
  else navigator.replacePreviousAndPop(preview);
}
