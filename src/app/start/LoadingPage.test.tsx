import { render } from '@testing-library/react-native';
import { Provider } from 'react-redux';
import { _navPages } from '@/core/navigation/_navPages';
import type { ScreenProps } from '@/core/navigation/Navigator';
import type { RouteRecord } from '@/core/navigation/RouteRecord';
import { links } from '@/platform/links/links';
import { createAppStore } from '../store/createAppStore';
import { startTestApp } from '../testApp';
import { LoadingPage } from './LoadingPage';

jest.mock('@/platform/links/links', () => require('@/platform/links/links.fake'));
jest.mock('@/platform/storage/storage', () => require('@/platform/storage/storage.fake'));
jest.mock('@/platform/uuid/uuid', () => require('@/platform/uuid/uuid.web'));

it('ends on a page from which the guest can try again, also when the first page fails to open', async () => {
  const app = await startTestApp();
  jest.spyOn(console, 'error').mockImplementation();
  jest.spyOn(links, 'getInitialUrl').mockRejectedValue(new Error('The phone does not tell'));

  const opened = await new Promise<RouteRecord>(resetTo => {
    const route = _navPages.LoadingPage;
    const page = {
      route,
      navigator: { resetTo, getCurrentRoutes: () => [route] },
    } as unknown as ScreenProps<'LoadingPage'>;
    render(
      <Provider store={createAppStore()}>
        <LoadingPage {...page} />
      </Provider>,
    );
  });
  expect(opened.title).toBe('NetworkError');
  await app.close();
});
