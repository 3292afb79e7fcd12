/*
 * Draws a route with a test page in place of the coupon page and checks which properties reach it
 * and what shows when it throws. The page reads the shared `coupon` each time it draws, so a test
 * decides by that variable whether drawing succeeds.
 */
import { fireEvent, render, screen } from '@testing-library/react-native';
import { _navPages } from '@/core/navigation/_navPages';
import type { ScreenProps } from '@/core/navigation/Navigator';
import { texts } from '@/core/texts/texts';
import { loadTestTheme } from '@/theme/testTheme';
import { Text } from '@/ui/Text';
import { loadSecondScript } from '../secondScript/loadSecondScript';
import { pageRegistry } from './pageRegistry';
import { RouteRenderer } from './RouteRenderer';

// Without the second script this route would show just a loader.
beforeAll(() => loadSecondScript());

let coupon: { name: string } | undefined;

function openPage(pageProps: object) {
  loadTestTheme();
  pageRegistry.CouponPage = ({ route, place }: ScreenProps & { place?: string }) => (
    <Text>{`${route.title}: ${coupon!.name} ${place}`}</Text>
  );
  render(
    <RouteRenderer {...({ route: { ..._navPages.CouponPage, pageProps } } as unknown as ScreenProps)} />,
  );
}

it('gives a screen its route, and the properties that the route carries', () => {
  coupon = { name: 'Coffee' };
  // The carried `route` must lose to the real one: `Page` spreads the screen's own properties
  // last.
  openPage({ place: 'outside', route: 'another' });
  expect(screen.getByText('CouponPage: Coffee outside')).toBeOnTheScreen();
});

it('offers to try again when a page can not be drawn', () => {
  // React logs the caught error, which would clutter the output.
  jest.spyOn(console, 'error').mockImplementation();
  coupon = undefined;
  openPage({ place: 'inside' });
  expect(screen.getByText(texts.loadDataError)).toBeOnTheScreen();

  // Has to be set before the press, as trying again draws the page at once.
  coupon = { name: 'Tea' };
  fireEvent.press(screen.getByRole('button', { name: texts.tryAgainButton }));
  expect(screen.getByText('CouponPage: Tea inside')).toBeOnTheScreen();
});
