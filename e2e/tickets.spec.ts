/*
 * Takes a guest's tickets through two journeys against the demo server: one shows, uses, renames
 * and removes them, also without a connection, the other adds them by scanned code. Both use
 * `control` to plan a fault for a coming request and to ask which requests arrived, so they check
 * the traffic as well as the screen. The steps of a journey build on each other: the ticket that
 * is used up first is looked for again offline, and the last count of requests covers the whole
 * test.
 */
import type { LoggedRequest } from '../demo/state/Demo';
import {
  cardSays,
  dragOverCard,
  expect,
  expectRoute,
  openHome,
  openPage,
  readQrCode,
  signIn,
  test,
  type Control,
  type Page,
} from './support';
import { holdBeforeCamera, withCamera } from './support/cameraFilm';

test.use(withCamera);

/**
 * A string has to be the whole name, while a pattern may match a part: `exact` has no effect on
 * it. Of several matches the last in the document is taken.
 */
const button = (page: Page, name: string | RegExp) => page.getByRole('button', { name, exact: true }).last();
const toast = (page: Page, text: string) => page.getByRole('status').filter({ hasText: text }).last();
const requests = (control: Control, path: string) =>
  control<LoggedRequest[]>('GET', `/requests?path=${path}`);

async function openList(page: Page) {
  await button(page, 'Valikko').click();
  await button(page, /Liput$/).click();
  await expectRoute(page, 'TicketsPage');
}

async function openTicket(page: Page, name: RegExp) {
  // The second click must not open a second page: `backToList` goes back just once, and would then
  // still find a ticket in front.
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
  await signIn(control);
  await openHome(page);
  await openList(page);
  await openTicket(page, /Suvi-illan konsertti/);
  // Polled, because a screenshot may catch the page while it is still moving.
  await expect.poll(() => readQrCode(page)).toBe('SUVI-3308');
  expect(await cardSays(page)).not.toContain('Portti on auki');
  // From 60 pixels right of the middle to 60 left of it: a drag of 120 to the left, with a slant
  // of 10 down.
  await dragOverCard(page, [60, 0], [-60, 10]);
  await expect.poll(() => cardSays(page)).toContain('Portti on auki koko illan. Viltti mukaan!');
  expect(await readQrCode(page)).toBeUndefined();
  // The card takes no turn right after another.
  await expect(async () => {
    // A press that comes too early changes nothing. The inner poll then gives up after 1.5
    // seconds, and `toPass` presses again.
    await button(page, 'Käännä kortti').press('ArrowRight');
    await expect.poll(() => cardSays(page), { timeout: 1500 }).toContain('3308 114');
  }).toPass();

  await control('POST', '/next', { path: '/tickets/{id}/consume', delayMs: 300, status: 500 });
  await button(page, 'Käytä').dblclick();
  await button(page, 'Kyllä').click();
  await expect(toast(page, 'Valitettavasti tietojen lataus epäonnistui.')).toBeVisible();
  await button(page, 'Käytä').dblclick();
  await expect(page.getByText('Oletko varma?')).toBeVisible();
  await button(page, 'Kyllä').dblclick();
  await button(page, /Käytetty: \d\d\.\d\d\.\d{4} \d\d:\d\d Tarkista/).click();
  await expect(toast(page, 'Tarkistuspyyntö välitetty.')).toBeVisible();
  // One request got the 500, the other came from the double click on "Kyllä", which may use the
  // ticket only once.
  expect(await requests(control, '/tickets/{id}/consume')).toHaveLength(2);
  await backToList(page);

  await openTicket(page, /Äidin revyylippu/);
  await button(page, 'Muokkaa').click();
  await page.getByRole('textbox', { name: 'Lipun nimi' }).fill('Mummon revyylippu');
  // With the method given, the fault waits for the saving itself. It is spent on one request, so
  // the second press of "Tallenna" gets through.
  await control('POST', '/next', { method: 'PUT', path: '/tickets', status: 500 });
  await button(page, 'Tallenna').click();
  await expect(page.getByText('Tallennus epäonnistui', { exact: true })).toBeVisible();
  await page.getByRole('alertdialog').getByRole('button').click();
  await button(page, 'Tallenna').click();
  await expectRoute(page, 'TicketsPage');

  // Only the guest's data is cut off: the reload still gets the app itself, and the tickets seen
  // from here on come from the device.
  await page.route('**/user/**', request => request.abort());
  await page.reload();
  await expectRoute(page, 'NetworkError');
  await openList(page);
  await expect(button(page, /Suvi-illan konsertti Käytetty:/)).toBeVisible();
  await openTicket(page, /Iltaristeily/);
  await expect.poll(() => readQrCode(page)).toBe('ULPUKKA-19');
  await button(page, 'Käytä').click();
  await expect(page.getByText('Oletko jo laiturilla?')).toBeVisible();
  await button(page, 'Kyllä').click();
  await expect(toast(page, 'Valitettavasti tietojen lataus epäonnistui.')).toBeVisible();
  await page.unroute('**/user/**');
  await backToList(page);

  await openTicket(page, /Mummon revyylippu/);
  await button(page, /^Poista/).click();
  await expect(page.getByText('Vahvista poisto')).toBeVisible();
  await button(page, 'Kyllä').click();
  await expectRoute(page, 'TicketsPage');
  await expect(page.getByText('Mummon revyylippu')).toHaveCount(0);
  // Still two: the attempt without a connection was stopped in the browser. A third would mean
  // that it was sent after the route was lifted.
  expect(await requests(control, '/tickets/{id}/consume')).toHaveLength(2);
});

test.describe('with tabs', () => {
  test.use({ build: { enableTabbedTickets: true }, permissions: ['camera'] });

  test('a guest adds a ticket by its code, but none twice', async ({ page, control }) => {
    const scan = async (code: string) => {
      // Each scan starts from the list, so this also checks that the scan before it has come back
      // there. The code is in place before the button is pressed.
      await expectRoute(page, 'TabbedTicketsPage');
      await holdBeforeCamera(code);
      await button(page, 'Lisää lippu').click();
    };
    await signIn(control);
    // No `openHome` is needed: `openPage` starts the app when the tab is still blank. Signing in
    // has to come first, as it counts for the next new device.
    await openPage(page, 'TabbedTicketsPage');

    await scan('KAUSI-A12-7');
    await expect(page.getByText('Lippu tallessa')).toBeVisible();
    await button(page, 'NÄYTÄ').click();
    await expectRoute(page, 'TicketView');
    await page.goBack();
    // The guest has this ticket already, so the app must recognise it without asking the server.
    expect(await requests(control, '/tickets')).toEqual([]);

    await scan('EI-LIPPU');
    await expect(toast(page, 'Valitettavasti lipun tallennus epäonnistui.')).toBeVisible();

    await scan('UUSI-77');
    await expect(toast(page, 'Lippu tallennettu.')).toBeVisible();
    await expectRoute(page, 'TicketForm');
    await page.getByRole('textbox', { name: 'Lipun nimi' }).fill('Kevätjuhla');
    await page.getByRole('switch', { name: 'Kausikortti' }).uncheck();
    await button(page, 'Tallenna').click();
    await expectRoute(page, 'TabbedTicketsPage');
    await expect(page.getByRole('tab', { name: 'Muut' })).toHaveAttribute('aria-selected', 'true');
    // Being visible would not be enough: an element beside the screen counts as visible too.
    await expect(button(page, /Suvi-illan konsertti/)).toBeInViewport();
    await expect(button(page, /Kevätjuhla Muut/)).toBeVisible();
  });
});
