/*
 * Checks what the phone's banner hands to the toast: title and message on two lines, or the
 * message alone when the title is empty. The toast is mocked, so nothing is really shown.
 */
import { toast } from '../toast/toast';
import { showBanner } from './showBanner';

it('is a toast at the top of a phone, with no empty line', () => {
  const show = jest.spyOn(toast, 'show').mockImplementation();
  const reactions = { onTap: jest.fn(), onHide: jest.fn() };
  showBanner({ id: 'a', title: 'Tilaus', message: 'Valmis' }, reactions as never);
  showBanner({ id: 'b', title: '', message: 'Valmis' }, reactions as never);
  expect(show.mock.calls.map(([text]) => text)).toEqual(['Tilaus\nValmis', 'Valmis']);
  expect(show).toHaveBeenCalledWith(expect.anything(), { length: 'LONG', position: 'TOP' });
});
