import { Platform } from 'react-native';

let isDrawn = Platform.OS !== 'web';

/**
 * Runs what the first frame doesn't need once that is drawn, and at once ever after. Browsers draw nothing while
 * scripts run, and no frame at all in a tab that nobody sees.
 */
export function afterFirstFrame(run: () => void) {
  if (isDrawn || document.hidden) return run();
  requestAnimationFrame(() =>
    setTimeout(() => {
      isDrawn = true;
      run();
    }),
  );
}
