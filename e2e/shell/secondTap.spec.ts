import {
  button,
  buttons,
  comeHome,
  expect,
  expectRoute,
  fillCart,
  openMatch,
  openPage,
  press,
  signIn,
  tapTwice,
  test,
  text,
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
  await expect(text(page, 'Hinta:').locator('..')).toHaveText('Hinta:30.00 €');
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
