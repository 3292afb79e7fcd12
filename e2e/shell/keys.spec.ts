/*
 * Drives the shell by keyboard and checks two things: where the focus lands after each step, and
 * whether a ring is drawn around it. The long order test uses one helper for nearly every step,
 * which tabs to a control and presses Enter, so a control that Tab cannot reach fails the test.
 * The ring tests read the computed border of the focused element's ::after box. Touch is switched
 * off for the whole file.
 */
import type { Locator } from '@playwright/test';
import {
  backTo,
  button,
  buttons,
  comeHome,
  expect,
  expectRoute,
  openPage,
  productRow,
  said,
  signIn,
  test,
  THANKS,
  type Page,
} from '../support';

test.use({ hasTouch: false });

const focus = (page: Page) => page.locator(':focus');

/** Goes on by the Tab key until it has come there, and presses Enter. */
async function enter(page: Page, place: Locator) {
  // The Tab press sits inside the retried block, so each failed look moves the focus one stop
  // further. The timeout of 1 ms keeps a miss short; a patient wait would only stand still on the
  // wrong element.
  await expect(async () => {
    await page.keyboard.press('Tab');
    await expect(place).toBeFocused({ timeout: 1 });
  }).toPass({ intervals: [10] });
  await page.keyboard.press('Enter');
}

test('a guest orders by keys alone, hears each page’s name, and comes back to where the keys were', async ({
  page,
  control,
}) => {
  test.slow();
  await comeHome(page, control);
  // Locators are looked up anew at each use, so these three still work on the way back, after
  // other pages have come and gone.
  const way = [
    button(page, /^Revontulet – Korpit/),
    button(page, /Nouda tiskiltä/),
    button(page, 'Ostoskori'),
  ] as const;
  await enter(page, way[0]);
  await enter(page, button(page, 'Selvä!'));
  await expect(focus(page)).toHaveAccessibleName('Revontulet – Korpit');
  await enter(page, way[1]);
  await expect(focus(page)).toHaveAccessibleName('Myyntipisteet');
  await enter(page, button(page, /^Tiski 2/));
  await expect(focus(page)).toHaveAccessibleName('Tuotteet');
  await enter(page, productRow(page, 'Grillilautanen').getByRole('button'));
  await enter(page, way[2]);
  await enter(page, button(page, /^Tilaa:/));
  await enter(page, button(page, 'Kyllä'));
  // No Tab goes before this: the form must have put the focus into the code field itself, since
  // the digits are typed to the page and not to a locator.
  await expect(page.getByRole('dialog', { name: 'Korttimaksu' }).getByLabel('Turvakoodi')).toBeFocused();
  await page.keyboard.type('123');
  await page.keyboard.press('Enter');
  await said(page, THANKS);
  await enter(page, button(page, 'Selvä!'));
  await expect(focus(page)).toHaveAccessibleName('Tilaukset');

  // Runs the way backwards: index 2 is the cart button pressed last, index 0 the event card
  // pressed first. Each page must give the focus back to the control that led away from it.
  for (const [at, title] of [
    [2, 'ProductsContainer'],
    [1, 'MainPage'],
    [0, 'ZefStartPage'],
  ] as const) {
    await backTo(page, title);
    await expect(way[at]).toBeFocused();
  }
});

const ring = (page: Page) => focus(page).evaluate(place => getComputedStyle(place, '::after').borderTopStyle);

test('no ring shows where the keys are before the guest has touched one', async ({ page }) => {
  await page.goto('/#event/revontulet-korpit');
  await expect(button(page, 'Selvä!')).toBeFocused();
  expect(await ring(page)).toBe('none');
  // Shift moves no focus, so both readings come from the same button and only the touched key can
  // have changed the ring.
  await page.keyboard.press('Shift');
  expect(await ring(page)).toBe('solid');
});

test('no ring shows after a phone’s own keyboard has typed into a field', async ({ page }) => {
  await page.goto('/#gallery/kit/Zef');
  const opener = button(page, 'Discount code');
  await opener.click();
  await page.getByRole('textbox', { name: 'Discount code' }).press('Enter');
  await expect(opener).toBeFocused();
  expect(await ring(page)).toBe('none');
});

test('the ring shows from the first Tab on, which a guest presses beside the frame', async ({ page }) => {
  await page.setViewportSize({ width: 1280, height: 900 });
  await page.goto('/');
  const phone = page.frameLocator('iframe');
  await expect(phone.getByRole('tab')).toHaveCount(4);
  // Clicks the outer page beside the iframe, so the Tab that follows starts outside the frame and
  // has to carry the focus into it.
  await page.mouse.click(20, 20);
  await page.keyboard.press('Tab');
  const ring = phone.locator(':focus').evaluate(place => getComputedStyle(place, '::after').borderTopStyle);
  expect(await ring).toBe('solid');
});

test('an alert that comes with a form takes Enter, and a list’s filters come before its rows', async ({
  page,
  control,
}) => {
  await signIn(control);
  await control('PATCH', '/users/asiakas-vakio', { phone: null });
  await openPage(page, 'SelectCreditCard', { listType: 'SELECT_LIST' });
  await enter(page, button(page, 'Lisää uusi kortti'));
  const alert = page.getByRole('alertdialog');
  await expect(alert).toBeVisible();
  await expectRoute(page, 'UserProfilePage');
  // Enter goes to whatever has the focus. Had the form behind taken it from the alert, the alert
  // would stay open.
  await page.keyboard.press('Enter');
  await expect(alert).toBeHidden();
  await expect(focus(page)).toHaveAccessibleName('Käyttäjätiedot');

  await openPage(page, 'EventsPage');
  // The pattern matches a filter and a row, and first() takes the earlier one in document order.
  await expect(buttons(page, /^(Kaupunki|Revontulet – Korpit)/).first()).toHaveAccessibleName('Kaupunki');
});
