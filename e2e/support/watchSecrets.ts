import type { Page } from './guest';

/** Call it before the app starts. What it gives reads, as one text, the store, the storage and all that was logged. */
export function watchSecrets(page: Page) {
  const logged: Promise<unknown>[] = [];
  page.on('console', message => {
    logged.push(Promise.resolve(message.text()), ...message.args().map(arg => arg.jsonValue().catch(String)));
  });
  page.on('pageerror', error => logged.push(Promise.resolve(error.message)));
  return async () =>
    JSON.stringify(await Promise.all(logged)) +
    (await page.evaluate(
      'JSON.stringify([appStore.getState(), localStorage, sessionStorage, loggedEvents])',
    ));
}
