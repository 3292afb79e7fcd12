import { useEffect, useEffectEvent, useRef, useState } from 'react';
import type { SsnCell } from '@/core/config/UiConfig';
import { isOnTop } from '@/core/navigation/isOnTop';
import type { ScreenProps } from '@/core/navigation/Navigator';
import { routeTo } from '@/core/navigation/routeTo';
import { watchSession } from '@/core/session/sessionNumber';
import { useAppSelector, useAppStore } from '@/core/state/hooks';
import type { RootState } from '@/core/state/RootState';
import { useStoreChange } from '@/core/state/useStoreChange';
import { texts } from '@/core/texts/texts';
import type { sendEurolan, sendSsn } from '@/features/cart/state/cartActions';
import { showAlert } from '@/platform/alert/alert';
import { toast } from '@/platform/toast/toast';
import { typedKeys } from '@/platform/typedKeys/typedKeys';
import { _onBackspacePress, _onNumPress, ssnOf, type SsnEntry } from '../rules/ssnEntry';
import { termsAddress } from '../rules/termsAddress';

type Provider = {
  inputs: SsnCell[];
  request: typeof sendSsn | typeof sendEurolan;
  selectSent: (state: RootState) => boolean;
  selectError: (state: RootState) => unknown;
  addedText: string;
  blursOnFailure?: boolean;
};

function tellFailure(error: unknown) {
  const { title, description }: { title?: unknown; description?: unknown } = Object(error);
  const text = typeof description === 'string' ? description : '';
  if (title && typeof title === 'string') showAlert(title, text);
  else toast.show(text || texts.ssnTimeoutErrorText);
}

export type SsnRegistration = ReturnType<typeof useSsnRegistration>;

/** Takes an identity number key by key and sends it. The number lives in the page, and ends with it. */
export function useSsnRegistration(screen: ScreenProps, provider: Provider) {
  const { selectSent, selectError } = provider;
  const { dispatch, getState } = useAppStore();
  const sending = useAppSelector(selectSent);
  const [entry, setEntry] = useState<SsnEntry>({ boxes: provider.inputs, focused: 0 });
  // While this page's request runs: whether its guest is still here. A sign-out ends the request too.
  const attempt = useRef<(() => boolean) | null>(null);

  // The first failure ends the request and has the server's words; a second one follows without them.
  useStoreChange(selectSent, sent => {
    if (sent) return;
    const isOurs = attempt.current?.();
    attempt.current = null;
    if (!isOurs) return;
    const error = selectError(getState());
    if (error) {
      if (provider.blursOnFailure) setEntry(now => ({ ...now, focused: null }));
      return tellFailure(error);
    }
    if (isOnTop(screen)) screen.navigator.popN(2);
    toast.show(provider.addedText);
  });

  const isFree = () => isOnTop(screen) && !selectSent(getState());
  const edit = (change: (now: SsnEntry) => SsnEntry) => void (isFree() && setEntry(change));
  const onNumPress = (digit: string) => edit(now => _onNumPress(now, digit));
  const onBackspacePress = () => edit(_onBackspacePress);

  const onKey = useEffectEvent((key: string) => {
    if (key === 'Backspace') onBackspacePress();
    else if (/^\d$/.test(key)) onNumPress(key);
  });
  useEffect(() => typedKeys.onKey(key => onKey(key)), []);

  return {
    entry,
    sending,
    onNumPress,
    onBackspacePress,
    focus: (focused: number) => edit(now => ({ ...now, focused })),
    send() {
      if (!isFree()) return;
      attempt.current = watchSession(getState);
      dispatch(provider.request(ssnOf(entry)));
    },
    openTerms(url: string, navTitle?: string) {
      const params = { eventInformationUrl: termsAddress(url), ...(navTitle && { navTitle }) };
      if (isFree()) screen.navigator.push(routeTo('EventInfoPage', params));
    },
  };
}
