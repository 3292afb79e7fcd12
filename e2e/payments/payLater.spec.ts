/*
 * Adds each of two payment methods by a Finnish identity number, with the same steps run for both
 * from one loop. The guest reads the terms, gives an impossible number, meets a failing server and
 * a malformed reply, and succeeds at last. In the end the number must not be found in what the app
 * has kept.
 */
import {
  button,
  expect,
  expectRoute,
  failing,
  openPage,
  press,
  requests,
  said,
  signIn,
  storeOf,
  test,
  watchSecrets,
  webPage,
} from '../support';

for (const [title, methodCode] of [
  ['RegisterSsnPage', 'afterpay'],
  ['RegisterEurolanPage', 'euroloan'],
] as const) {
  test(`a guest adds "${methodCode}" by the identity number`, async ({ page, control }) => {
    const keptByApp = watchSecrets(page);
    await signIn(control);
    await openPage(page, 'SelectCreditCard', { listType: 'SELECT_LIST' });
    await press(page, 'Lisää uusi kortti');
    await expectRoute(page, 'RegisterCreditCard');
    await openPage(page, title);
    await page.getByText(/^LUE .*EHDOT$/).click();
    await expect((await webPage(page)).getByRole('heading').first()).toContainText(/ehdot/i);
    await page.goBack();
    await expectRoute(page, title);

    // Nine digits without a dash or a check character. 310252 would be 31 February, a day that
    // doesn't exist, so the number must be refused.
    await page.keyboard.type('310252308');
    if (methodCode === 'afterpay') {
      await press(page, 'Jatka');
      await said(page, 'hyväksy käyttöehdot jatkaaksesi');
      await page.getByRole('checkbox').click();
    }
    await press(page, 'Jatka');
    await said(page, 'Henkilötunnus ei kelpaa');
    // Exactly one request: the refused number's. The earlier press without the accepted terms, on
    // the afterpay page, must have sent nothing.
    expect(await requests(control, `/paymentmethods/${methodCode}/init`)).toHaveLength(1);
    await page.getByRole('button', { name: /^ok$/i }).click();

    // Goes back to the first of the eleven places, which holds the 3 of the old number, so that
    // the new digits replace the old ones.
    await press(page, '1/11: 3');
    for (const digit of '131052308') await press(page, digit);
    // The dash and the last character are filled in by the page. 131052308 divided by 31 leaves
    // 25, which stands for T.
    await expect(page.getByRole('group', { name: 'Henkilötunnus' })).toHaveText('131052-308T');
    await expect(button(page, 'Jatka')).toBeInViewport({ ratio: 1 });
    await failing(control, `POST /paymentmethods/${methodCode}/init`, async () => {
      await press(page, 'Jatka');
      await said(page, 'maksutavan lisäys ei juuri nyt onnistunut');
    });
    // Spoils one reply only, so that the press after it reaches the server and succeeds.
    await page.route('**/init', route => route.fulfill({ json: {} }), { times: 1 });
    await press(page, 'Jatka');
    // Each method has an error field of its own. Joined into one text they serve a single check,
    // and an empty field does no harm to it.
    await expect
      .poll(() =>
        storeOf(page).read(
          ({ cartReducer }) => `${cartReducer.get('ssnError')}${cartReducer.get('eurolanError')}`,
        ),
      )
      .toContain('wrong shape');

    await press(page, 'Jatka');
    await said(page, 'Maksutapa lisätty');
    await expectRoute(page, 'SelectCreditCard');
    await expect
      .poll(() => storeOf(page).read(state => state.cartReducer.get('selectedCreditCard').get('methodCode')))
      .toBe(methodCode);
    // Looks for the birth date with its dash, from either number typed, and shows the match if
    // there is one.
    expect((await keptByApp()).match(/(131052|310252)-/)?.[0]).toBeUndefined();
  });
}
