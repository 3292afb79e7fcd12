import type { AppAction } from '@/core/state/Actions';
import { injectReducer } from '@/core/state/slice';
import { changeCardData, setCardData } from './creditCardActions';
import { creditCardReducer } from './creditCardReducer';

it('offers a card without a name none of the card that was opened before', () => {
  const reducer = injectReducer(creditCardReducer.initial(), creditCardReducer.handlers);
  const steps: AppAction[] = [
    setCardData({ id: '1', methodCode: 'nets-visa' }),
    changeCardData('Oma kortti', 'cardName'),
    setCardData({ id: '2', methodCode: 'nets-visa' }),
  ];
  const settings = steps.reduce(reducer, creditCardReducer.initial()).get('cardSettings');
  expect(settings).toMatchObject({ id: '2', cardName: '' });
});
