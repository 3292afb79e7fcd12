/*
 * Tickets are shown, turned, used, renamed, removed and added by camera, in the plain list and in
 * the one with tabs. The long test runs as one story in which later steps depend on earlier ones:
 * a ticket used online must still show as used offline, and a renamed one is found by its new
 * name. Small helpers open the list or a ticket and wait for the route, so each step starts from a
 * known page.
 */
import {
  button,
  cardSays,
  comeHome,
  dragOverCard,
  expect,
  expectRoute,
  fromMenu,
  openPage,
  press,
  readQrCode,
  requests,
  signIn,
  test,
  toast,
  type Page,
} from '../support';
import { holdBeforeCamera, withCamera } from '../support/cameraFilm';

test.use(withCamera);

async function openList(page: Page) {
  await fromMenu(page, /Liput$/);
  await expectRoute(page, 'TicketsPage');
}

async function openTicket(page: Page, name: RegExp) {
  await button(page, name).dblclick();
  await expectRoute(page, 'TicketView');
}

async function backToList(page: Page) {
  await page.goBack();
  await expectRoute(page, 'TicketsPage');
}

test('a guest shows, uses, renames and removes tickets, and has them without a connection', async ({
  page,
  control,
}) => {
  await comeHome(page, control);
  await openList(page);
  await openTicket(page, /Suvi-illan konsertti/);
  await expect.poll(() => readQrCode(page)).toBe('SUVI-3308');
  expect(await cardSays(page)).not.toContain('Portti on auki');
  // The drag runs from the right of the card to its left and turns it over. The back has the extra
  // text and no readable code.
  await dragOverCard(page, [60, 0], [-60, 10]);
  await expect.poll(() => cardSays(page)).toContain('Portti on auki koko illan. Viltti mukaan!');
  expect(await readQrCode(page)).toBeUndefined();
  // The card takes no turn right after another.
  await expect(async () => {
    await button(page, 'Käännä kortti').press('ArrowRight');
    await expect.poll(() => cardSays(page), { timeout: 1500 }).toContain('3308 114');
  }).toPass();

  // The delay keeps the request open for a while after the double tap, and the failure lets the
  // same ticket be tried again.
  await control('POST', '/next', { path: '/tickets/{id}/consume', delayMs: 300, status: 500 });
  await button(page, 'Käytä').dblclick();
  await press(page, 'Kyllä');
  await expect(toast(page, 'Valitettavasti tietojen lataus epäonnistui.')).toBeVisible();
  await button(page, 'Käytä').dblclick();
  await expect(page.getByText('Oletko varma?')).toBeVisible();
  await button(page, 'Kyllä').dblclick();
  await press(page, /Käytetty: \d\d\.\d\d\.\d{4} \d\d:\d\d Tarkista/);
  await expect(toast(page, 'Tarkistuspyyntö välitetty.')).toBeVisible();
  // One request failed and one worked. The double taps on both the use button and the confirmation
  // added none.
  expect(await requests(control, '/tickets/{id}/consume')).toHaveLength(2);
  await backToList(page);

  await openTicket(page, /Äidin revyylippu/);
  await press(page, 'Muokkaa');
  await page.getByRole('textbox', { name: 'Lipun nimi' }).fill('Mummon revyylippu');
  await control('POST', '/next', { method: 'PUT', path: '/tickets', status: 500 });
  await press(page, 'Tallenna');
  await expect(page.getByText('Tallennus epäonnistui', { exact: true })).toBeVisible();
  await page.getByRole('alertdialog').getByRole('button').click();
  await press(page, 'Tallenna');
  await expectRoute(page, 'TicketsPage');

  // Aborting these requests stands for a lost connection. After the reload, the list and the
  // tickets' codes have to come from the device.
  await page.route('**/user/**', request => request.abort());
  await page.reload();
  await expectRoute(page, 'NetworkError');
  await openList(page);
  await expect(button(page, /Suvi-illan konsertti Käytetty:/)).toBeVisible();
  await openTicket(page, /Iltaristeily/);
  await expect.poll(() => readQrCode(page)).toBe('ULPUKKA-19');
  await press(page, 'Käytä');
  await expect(page.getByText('Oletko jo laiturilla?')).toBeVisible();
  await press(page, 'Kyllä');
  await expect(toast(page, 'Valitettavasti tietojen lataus epäonnistui.')).toBeVisible();
  // The connection returns before the removal, which needs the server again.
  await page.unroute('**/user/**');
  await backToList(page);

  await openTicket(page, /Mummon revyylippu/);
  await press(page, /^Poista/);
  await expect(page.getByText('Vahvista poisto')).toBeVisible();
  await press(page, 'Kyllä');
  await expectRoute(page, 'TicketsPage');
  await expect(page.getByText('Mummon revyylippu')).toHaveCount(0);
  // Still two: the attempt made without a connection did not reach the server, and it was not sent
  // afterwards either.
  expect(await requests(control, '/tickets/{id}/consume')).toHaveLength(2);
});

test.describe('with tabs', () => {
  test.use({ build: { enableTabbedTickets: true }, permissions: ['camera'] });

  test('a guest adds a ticket by its code, but none twice', async ({ page, control }) => {
    const scan = async (code: string) => {
      await expectRoute(page, 'TabbedTicketsPage');
      // The code has to be in front of the camera before the scanner opens, and the route check
      // makes sure that the previous scan has ended.
      await holdBeforeCamera(code);
      await press(page, 'Lisää lippu');
    };
    await signIn(control);
    await openPage(page, 'TabbedTicketsPage');

    await scan('KAUSI-A12-7');
    await expect(page.getByText('Lippu tallessa')).toBeVisible();
    await press(page, 'NÄYTÄ');
    await expectRoute(page, 'TicketView');
    await page.goBack();
    // A ticket that the guest already has is recognised on the device, without a request to add
    // it.
    expect(await requests(control, '/tickets')).toEqual([]);

    await scan('EI-LIPPU');
    await expect(toast(page, 'Valitettavasti lipun tallennus epäonnistui.')).toBeVisible();

    await scan('UUSI-77');
    await expect(toast(page, 'Lippu tallennettu.')).toBeVisible();
    await expectRoute(page, 'TicketForm');
    await page.getByRole('textbox', { name: 'Lipun nimi' }).fill('Kevätjuhla');
    // With the season switch off, the ticket belongs under the `Muut` tab, which must then be the
    // selected one after saving.
    await page.getByRole('switch', { name: 'Kausikortti' }).uncheck();
    await press(page, 'Tallenna');
    await expectRoute(page, 'TabbedTicketsPage');
    await expect(page.getByRole('tab', { name: 'Muut' })).toHaveAttribute('aria-selected', 'true');
    await expect(button(page, /Suvi-illan konsertti/)).toBeInViewport();
    await expect(button(page, /Kevätjuhla Muut/)).toBeVisible();
  });
});
