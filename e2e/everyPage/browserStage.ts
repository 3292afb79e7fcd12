/*
 * Carries out the steps of `steps.ts` in a browser: `browserStage` ties one page, its server
 * control and one language together into the `Stage` that each step is called with. Names, labels
 * and words go through `say` before they reach a locator, while the group name in `pressIn` is
 * looked up as it stands.
 */
import { expect, expectRoute, openApp, openPage, storeOf, type Control, type Page } from '../support';
import { holdBeforeCamera } from '../support/cameraFilm';
import type { Stage } from './steps';
import { wordsIn, type Language } from './wordsIn';

export function browserStage(page: Page, control: Control, language: Language): Stage {
  const say = wordsIn(language);
  // Whatever is inert, or lies inside something inert, takes no press, even if it bears the same
  // name and comes later in the document.
  const inFront = page.locator(':not([inert], [inert] *)');
  return {
    control,
    launch: () => page.goto('/'),
    start: () => openApp(page),
    open: (title, ...params) => openPage(page, title, ...params),
    reach: title => expectRoute(page, title),
    // The browser takes no notice of the address that it has already.
    follow: link => page.evaluate(`history.replaceState(history.state, '', '/'); location.hash = '#${link}'`),
    press: (name, role) =>
      page
        .getByRole(role, { name: say(name) })
        .and(inFront)
        .last()
        .click(),
    pressIn: name => page.getByRole('group', { name, exact: true }).and(inFront).getByRole('button').click(),
    pressText: words => page.getByText(say(words)).first().click(),
    fill: (label, text) => page.getByLabel(say(label)).fill(text),
    // The hidden matches go before `last` picks one, so a hidden match further down can't fail the
    // wait.
    see: words =>
      expect(
        page
          .getByText(say(words))
          .or(page.getByLabel(say(words)))
          .filter({ visible: true })
          .last(),
      ).toBeVisible(),
    async allowCamera() {
      await holdBeforeCamera();
      await page.context().grantPermissions(['camera']);
    },
    run: code => page.evaluate(code),
    store: storeOf(page),
  };
}
