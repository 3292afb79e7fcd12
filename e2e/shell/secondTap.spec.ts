/*
 * Checks that one touch never acts twice: not on the page or window that appears under the finger,
 * and not on a menu button that changes its meaning. The tests note where a control lies, cover it
 * with a window or page, and touch that place while the cover goes. What went wrong would show in
 * the cart's sum or in the page that is open.
 */
import {
  button,
  buttons,
  comeHome,
  expect,
  expectRoute,
  fillCart,
  openHome,
  openMatch,
  openPage,
  press,
  productRow,
  putFinger,
  signIn,
  tapTwice,
  test,
  text,
  type Page,
} from '../support';

test('the second of two taps on a card adds nothing to the cart that comes back', async ({
  page,
  control,
}) => {
  await signIn(control);
  await openMatch(page);
  await fillCart(page, 'tiski2', 'grillilautanen', 'grillilautanen');
  await openPage(page, 'SelectCreditCard', { listType: 'SELECT_LIST' });
  await tapTwice(page, button(page, /^Visa/));
  await expectRoute(page, 'CartPage');
  // One on purpose counts at once.
  await press(page, 'Lisää yksi: Grillilautanen');
  // The cart was filled with two plates and the press adds one, so 30.00 € stands for three. A
  // stray second tap would have raised the sum.
  await expect(text(page, 'Hinta:').locator('..')).toHaveText('Hinta:30.00 €');
});

/** Opens the lemonade's window. Where its first choice can be touched, the button that opens it lies below. */
async function askForTaste(page: Page) {
  await openMatch(page);
  await press(page, /Nouda tiskiltä/);
  await press(page, /^Tiski 1/);
  const lemonade = productRow(page, 'Limonadi').getByRole('button');
  // The place is measured before the click, while the button is still uncovered and at rest.
  await lemonade.scrollIntoViewIfNeeded();
  const { x, y } = (await lemonade.boundingBox())!;
  await lemonade.click();
  const choice = button(page, 'Appelsiini');
  // A trial click does the waiting and the checks but presses nothing, so the window has come to
  // rest when this returns.
  await choice.click({ trial: true });
  return { choice, place: { x: x + 9, y: y + 9 } };
}

test('the second of two taps on a choice presses nothing of what lies below its window', async ({ page }) => {
  const { choice, place } = await askForTaste(page);
  await tapTwice(page, choice, place);
  await expect(page.getByRole('dialog')).toHaveCount(0);
  await press(page, /Kassalle/);
  await expect(text(page, 'Hinta:').locator('..')).toHaveText('Hinta:3.30 €');
});

test('a finger that lies on a window while that goes presses nothing below', async ({ page }) => {
  const { place } = await askForTaste(page);
  const lift = await putFinger(page, place);
  // The order matters: the finger goes down on the window, the window closes, and only then is the
  // finger lifted, over the lemonade's button.
  await page.keyboard.press('Escape');
  await expect(page.getByRole('dialog')).toHaveCount(0);
  await lift();
  // Only the water is ordered here, so 2.50 € is its price alone. A reopened window would also be
  // in the way of this click.
  await productRow(page, 'Lähdevesi').getByRole('button').click();
  await press(page, /Kassalle/);
  await expect(text(page, 'Hinta:').locator('..')).toHaveText('Hinta:2.50 €');
});

test('a finger that lies on a page while that goes presses nothing on the one below', async ({ page }) => {
  await openHome(page);
  const below = button(page, /^Revontulet – Korpit/);
  // Taken while the home page is showing, because the next page covers the card. The finger later
  // lands 20 pixels inside its corner.
  const { x, y } = (await below.boundingBox())!;
  await openPage(page, 'AboutTavleroPage');
  const lift = await putFinger(page, { x: x + 20, y: y + 20 });
  await page.goBack();
  await lift();
  // The card is still in sight, so lifting the finger has not opened its event.
  await expect(below).toBeInViewport();
});

for (const how of ['finger', 'mouse'])
  test(`the menu opens and closes for two presses by ${how}`, async ({ page, control }) => {
    const pressTwice = (name: string) =>
      how === 'mouse' ? button(page, name).dblclick() : tapTwice(page, button(page, name));
    await comeHome(page, control);
    await pressTwice('Valikko');
    // An open menu keeps hands off the page.
    await expect(buttons(page, 'Valikko')).toHaveCount(0);
    await pressTwice('Sulje');
    await expect(buttons(page, 'Valikko')).toHaveCount(1);
  });
