/*
 * Plays the native side of the phones' WebView: each test renders it, fires events at the root
 * element or calls the props found there, and checks what reaches the app's callbacks. The links
 * are faked, so an address handed to another app ends up in a list that the tests can read.
 */
import { fireEvent, render, screen } from '@testing-library/react-native';
import { fakeLinks } from '../links/links.fake';
import type { WebViewSource } from './contract';
import { WebView } from './WebView';

jest.mock('../links/links', () => require('../links/links.fake'));
jest.mock('../logError');

const venue = { uri: 'https://venue.test/info' };
const text: WebViewSource = { html: '<p>Welcome</p>' };

// A message counts by the site of its page, so another path of venue.test passes. Neither a text
// nor about:blank has a site: those two match, while about:blank doesn't match the venue.
it.each([
  [venue, 'https://venue.test/menu', true],
  [venue, 'https://evil.test/info', false],
  [venue, 'about:blank', false],
  [text, 'about:blank', true],
  [text, 'https://evil.test/', false],
])('of %j, a message from %s counts: %s', (source, url, counts) => {
  const onMessage = jest.fn();
  render(<WebView source={source} onMessage={onMessage} />);
  fireEvent(screen.root, 'message', { nativeEvent: { url, data: 'ADD_TO_CART/kiosk/sausage' } });
  expect(onMessage).toHaveBeenCalledTimes(counts ? 1 : 0);
});

const elsewhere = 'https://www.venue.test/info';
const given = { url: venue.uri, canGoBack: false };
const first = { url: elsewhere, canGoBack: false };
const later = { url: elsewhere, canGoBack: true };
// Only the first load with nothing to go back to tells where the address leads. In the third row
// that is venue.test itself, so the next load, though canGoBack is false, changes nothing.
it.each([
  ['the address itself leads', 1, venue, [first]],
  ['a link leads', 0, venue, [given, later]],
  ['a link leads in vain at first', 0, venue, [given, first, later]],
  ['a link leads before the page has loaded', 0, venue, [later]],
  // iOS doesn't count the text as a page to go back to.
  ['a link in a text leads', 0, text, [first]],
])('of the site to which %s it hears %i', (_, heard, source, loads) => {
  const onMessage = jest.fn();
  render(<WebView source={source} onMessage={onMessage} />);
  for (const nativeEvent of loads) fireEvent(screen.root, 'load', { nativeEvent });
  fireEvent(screen.root, 'message', { nativeEvent: { url: elsewhere, data: 'read' } });
  expect(onMessage).toHaveBeenCalledTimes(heard);
});

// The refusal is told by an effect, which has run by the time render returns.
it('opens nothing but web pages', () => {
  const onError = jest.fn();
  render(<WebView source={{ uri: 'file:///data/secrets' }} onError={onError} />);
  expect(screen.toJSON()).toBeNull();
  expect(onError).toHaveBeenCalledTimes(1);
});

it.each([
  ['https://venue.test/menu', 'the view'],
  ['about:blank', 'the view'],
  ['tel:0401234567', 'another app'],
  ['mailto:info@venue.test', 'another app'],
  ['javascript:alert(1)', 'nobody'],
  ['data:text/html,hi', 'nobody'],
  ['data:text/html,hi', 'the view', 'a frame'],
  ['blob:https://venue.test/1', 'the view', 'a frame'],
  ['about:srcdoc', 'the view', 'a frame'],
  ['tel:0401234567', 'another app', 'a frame'],
])('leaves %s in a page to %s', (url, opener, place = 'the page') => {
  fakeLinks.opened = [];
  render(<WebView source={venue} />);
  const { originWhitelist, onShouldStartLoadWithRequest } = screen.root.props;
  // All others the package would handle by itself.
  expect(originWhitelist).toEqual(['*']);
  // A frame's own text is let in before other apps come into it; the same data: address in the
  // page itself is turned down.
  expect(onShouldStartLoadWithRequest({ url, isTopFrame: place === 'the page' })).toBe(opener === 'the view');
  expect(fakeLinks.opened).toEqual(opener === 'another app' ? [url] : []);
});

it.each([
  [['injectedJavaScriptBeforeContentLoaded']],
  [['injectedJavaScript']],
  [['injectedJavaScriptBeforeContentLoaded', 'injectedJavaScript']],
])('gives a page its way to the app when the phone runs %j', scripts => {
  render(<WebView source={venue} />);
  const page = { postMessage: (_: string) => {}, ReactNativeWebView: { postMessage: jest.fn() } };
  // The script reaches the page only through the name window, so a parameter can take its place.
  // After both scripts the second postMessage wraps the first, yet sends a single argument
  // straight to the app: one call.
  for (const name of scripts) new Function('window', screen.root.props[name])(page);
  page.postMessage('hello');
  expect(page.ReactNativeWebView.postMessage.mock.calls).toEqual([['hello']]);
});
