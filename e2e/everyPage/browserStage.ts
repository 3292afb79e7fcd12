import { expect, expectRoute, openApp, openPage, storeOf, type Control, type Page } from '../support';
import { holdBeforeCamera } from '../support/cameraFilm';
import type { Stage } from './steps';

export function browserStage(page: Page, control: Control): Stage {
  const inFront = page.locator(':not([inert], [inert] *)');
  return {
    control,
    launch: () => page.goto('/'),
    start: () => openApp(page),
    open: (title, ...params) => openPage(page, title, ...params),
    reach: title => expectRoute(page, title),
    // The browser takes no notice of the address that it has already.
    follow: link => page.evaluate(`history.replaceState(history.state, '', '/'); location.hash = '#${link}'`),
    press: (name, role) => page.getByRole(role, { name }).and(inFront).last().click(),
    pressIn: name => page.getByRole('group', { name, exact: true }).and(inFront).getByRole('button').click(),
    pressText: words => page.getByText(words).first().click(),
    fill: (label, text) => page.getByLabel(label).fill(text),
    see: words =>
      expect(page.getByText(words).or(page.getByLabel(words)).filter({ visible: true }).last()).toBeVisible(),
    async allowCamera() {
      await holdBeforeCamera();
      await page.context().grantPermissions(['camera']);
    },
    run: code => page.evaluate(code),
    store: storeOf(page),
  };
}
