/*
 * Takes a signed-in customer through the profile, the recommendations, the discount account and
 * the language setting. comeHome runs before each test, so they begin on the start page and go on
 * through the menu. Many steps are first run inside failing, which makes the named request fail,
 * and then repeated to see that the page has recovered. What was sent is read back from the
 * server's record of requests.
 */
import {
  answerAlert,
  button,
  buttons,
  comeHome,
  expect,
  expectRoute,
  failing,
  fromMenu,
  holdNext,
  openHome,
  press,
  test,
  type Page,
} from '../support';

/**
 * Matches the input by its attribute, so it works whatever role the kind of field has.
 */
const field = (page: Page, name: string) => page.locator(`input[aria-label="${name}"]`);

test.beforeEach(async ({ page, control }) => {
  await comeHome(page, control);
});

test('a customer keeps the profile up to date', async ({ page, control }) => {
  await fromMenu(page, 'Omat tiedot');
  await field(page, 'Etunimi').fill('');
  await press(page, 'Tallenna');
  await answerAlert(page, 'Tietoja puuttuu.');
  // An empty record means that the form was stopped in the app and never sent.
  expect(await control('GET', '/requests?path=/profile')).toEqual([]);
  // Both ways out must ask, the browser's Back here and the app's own button below. Cancelling
  // keeps the page open, which the fields filled in next depend on.
  await page.goBack();
  await answerAlert(page, 'Tiedot tallentamatta', 'Peruuta');
  await press(page, 'Takaisin');
  await answerAlert(page, 'Tiedot tallentamatta', 'Peruuta');

  await field(page, 'Etunimi').fill('Vilja');
  await field(page, 'Kaupunki').fill('Oulu');
  await field(page, 'Syntymäpäivä').fill('1985-12-03');
  await page.getByRole('radio', { name: 'Mies' }).click();
  // After the failure the fields must still hold their values, since the next save follows without
  // filling them in again.
  await failing(control, 'PUT /profile', async () => {
    await press(page, 'Tallenna');
    await answerAlert(page, 'Tallennus epäonnistui');
  });
  // The form is on its way: Back asks for nothing, and the save closes the page.
  const save = await holdNext(page, '**/profile');
  await press(page, 'Tallenna');
  // Back may be pressed only once the request is under way. Any earlier it would meet an unsaved
  // form, and the question would rightly appear.
  await expect.poll(save.isHeld).toBe(true);
  await page.goBack();
  await expect(page.getByRole('alertdialog')).toHaveCount(0);
  await save.letGo();
  await expectRoute(page, 'ZefStartPage');

  // The first round reads what the running app holds after the save, the second what it shows
  // after a new start.
  for (const reload of [false, true]) {
    if (reload) await openHome(page);
    await fromMenu(page, 'Omat tiedot');
    await expect(field(page, 'Kaupunki')).toHaveValue('Oulu');
    await expect(field(page, 'Syntymäpäivä')).toHaveValue('1985-12-03');
    await expect(page.getByRole('radio', { name: 'Mies' })).toBeChecked();
  }
  // Changing the address adds a step: the save ends with a request to confirm it, and then leads
  // home.
  await field(page, 'Sähköpostiosoite').fill('vilja@esimerkki.test');
  await press(page, 'Tallenna');
  await answerAlert(page, 'Vahvista sähköposti');
  await expectRoute(page, 'ZefStartPage');
});

test.describe('with everything switched on', () => {
  test.use({
    build: { enableUserSettings: true, enableRecommendation: true, enableDrawerDiscountAccount: true },
    permissions: ['clipboard-read', 'clipboard-write'],
  });

  test('a customer recommends the app and hands in a friend’s code', async ({ page, control }) => {
    // In a browser that can't share: of Chrome's, the one on a Mac can.
    await page.evaluate(() => Object.assign(navigator, { share: undefined }));
    // Ends when the dialog has closed, for a refused code as much as for an accepted one, so that
    // the next call can open it again.
    const enter = async (code: string) => {
      await press(page, 'SYÖTÄ SUOSITTELUKOODI');
      await page.getByRole('textbox', { name: 'Suosittelukoodi' }).fill(code);
      await press(page, 'Käytä');
      await expect(button(page, 'Käytä')).toBeHidden();
    };
    await failing(control, 'GET /recommendation/init', async () => {
      await fromMenu(page, 'Suosittelut');
      await expect(page.getByText('suosittelutoiminnon avaaminen ei onnistunut')).toBeVisible();
      await page.goBack();
    });
    await fromMenu(page, 'Suosittelut');
    const code = await page.getByText(/^[0-9A-F]{6}$/).innerText();
    await press(page, 'Jaa');
    await expect(page.getByText('Kopioitu leikepöydälle')).toBeVisible();
    // Without navigator.share the app copies the invitation instead. Reading it back needs the
    // clipboard permissions granted above, and the text is used again below as the friend's link.
    const invitation = await page.evaluate(() => navigator.clipboard.readText());
    expect(invitation).toContain(code);
    await enter('ARVAUS');
    await expect(page.getByText('suosittelukoodin rekisteröinti epäonnistui')).toBeVisible();
    // The right code meets a failing server first. It must not count as used, because the same
    // code has to be accepted on the next line.
    await failing(control, 'GET /recommendation/submit/SUOSITUS', () => enter('SUOSITUS'));
    await enter('SUOSITUS');
    await expect(page.getByText('Kiitos! Suosittelukoodi rekisteröity.')).toHaveCount(1);
    await expect(button(page, 'SYÖTÄ SUOSITTELUKOODI')).toBeHidden();

    // The friend follows the invitation.
    await page.evaluate(() => localStorage.clear());
    // Going through an empty page forces a full load. From the app itself, an address that differs
    // only after the # would not start it anew.
    await page.goto('about:blank');
    // The dot stops at a line break, so this takes the text from http to the end of its line.
    await page.goto(invitation.match(/http.*/)![0]);
    await expect(page.getByText('Kiitos! Suosittelukoodi rekisteröity.')).toBeVisible();
    await expectRoute(page, 'ZefStartPage');
  });

  test('a customer refreshes the discount account and saves the language', async ({ page, control }) => {
    // More than one button can begin with this word, and a click on several matches would be an
    // error, hence first().
    const refresh = () =>
      buttons(page, /^Päivitä/)
        .first()
        .click();
    await fromMenu(page, 'Alennustili');
    await expect(page.getByText('5.00 €')).toBeVisible();
    await failing(control, 'GET /profile', async () => {
      await refresh();
      await expect(page.getByText('Alennnustilitietojen päivitys epäonnistui').first()).toBeVisible();
      // A failed refresh must also stop the spinner, not just report the error.
      await expect(page.getByRole('progressbar')).toHaveCount(0);
    });
    // The balance changes on the server alone, from the 5.00 € seen above to 12.5, which must
    // appear with two decimals after the refresh.
    const discountAccount = [{ currencyCode: 'EUR', currencySymbol: '€', balance: 12.5 }];
    await control('PATCH', '/users/asiakas-vakio', { discountAccount });
    await refresh();
    await expect(page.getByText('12.50 €')).toBeVisible();
    await expect(page.getByText('Alennustilitiedot päivitetty')).toBeVisible();
    await page.goBack();

    await fromMenu(page, 'Omat tiedot');
    await press(page, /asetukset/i);
    // Picks the language that is already set. The label therefore stays the same and the helper
    // can run twice, yet a request must go out each time.
    const choose = async () => {
      await press(page, 'Kieli: Suomi');
      await page.getByRole('menuitem', { name: 'Suomi' }).click();
      await expect(page.getByRole('progressbar')).toHaveCount(0);
    };
    await failing(control, 'PUT /settings', async () => {
      await choose();
      await expect(page.getByText('Tietojen lataus epäonnistui.').first()).toBeVisible();
    });
    await choose();
    const requests = await control<object[]>('GET', '/requests?path=/settings');
    // The last entry is the one that counts, since the failed attempt may be recorded before it.
    expect(requests.at(-1)).toMatchObject({ status: 200, body: { id: 'asiakas-vakio', language: 'fi' } });
  });
});
