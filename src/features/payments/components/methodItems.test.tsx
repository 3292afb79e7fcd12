import { fireEvent, render, screen } from '@testing-library/react-native';
import { startupOverrides } from '@/app/start/startupOverrides';
import { config } from '@/core/config/config';
import { texts } from '@/core/texts/texts';
import { ApplePayItem, MobilePayItem } from './methodItems';

it.each([
  [{}, []],
  [{ mobilePayEnabled: true }, ['mobilepay']],
  [{ stripePayEnabled: true }, []],
  [{ stripeApplePayEnabled: true }, []],
  [{ stripePayEnabled: true, stripeApplePayEnabled: true }, ['applepay']],
])('with the switches %j the guest can choose %j', async (switches, offered) => {
  startupOverrides();
  Object.assign(config, switches);
  const chosen: string[] = [];
  const row = (id: string) => ({
    card: { id, methodCode: id },
    listType: 'SELECT_LIST' as const,
    selectCard: () => void chosen.push(id),
  });
  await render(
    <>
      <MobilePayItem {...row('mobilepay')} />
      <ApplePayItem {...row('applepay')} />
    </>,
  );
  for (const title of [texts.mobilePayTitle, texts.applePay])
    for (const shown of screen.queryAllByText(title)) await fireEvent.press(shown);
  expect(chosen).toEqual(offered);
});
