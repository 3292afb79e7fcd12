import { useEffect, useRef, useState } from 'react';
import { isOnTop } from '@/core/navigation/isOnTop';
import type { ScreenProps } from '@/core/navigation/Navigator';
import { useAppStore } from '@/core/state/hooks';
import { useRequestOutcome } from '@/core/state/outcomes/useRequestOutcome';
import { texts } from '@/core/texts/texts';
import { selectCardListStatus, selectMethodCount } from '@/features/payments/state/cartCardSelectors';
import {
  getCreditCards,
  getVerifoneWebViewParams,
  reportError,
  resetVerifoneWebViewParams,
} from '@/features/payments/state/creditCardActions';
import { selectVerifoneWebViewParamsRequest } from '@/features/payments/state/creditCardSelectors';
import { showAlert } from '@/platform/alert/alert';
import type { WebViewHandle } from '@/platform/WebView/contract';
import {
  askScript,
  fillScript,
  prepareVerifoneWebViewParams,
  readAnswer,
  stepAt,
  type TerminalCard,
  type TerminalForm,
} from '../rules/terminalForm';

/** In milliseconds. */
const waits = { form: 20000, redirection: 3000, answer: 1000, closing: 1000, closingAfterAlert: 500 };

/** One press of the button: from the form's parameters to the reloaded cards, or to an error. */
export function useTerminalForm(screen: ScreenProps<'VerifoneCardPage'>) {
  const { dispatch, getState } = useAppStore();
  const [form, setForm] = useState<TerminalForm | null>(null);
  const [buttonLoading, setButtonLoading] = useState(false);
  const [webViewVisible, setWebViewVisible] = useState(false);
  const webView = useRef<WebViewHandle>(null);
  const phase = useRef<'typing' | 'parameters' | 'form' | 'reloading' | 'closing'>('typing');
  /** Kept only until the form has it. */
  const ccData = useRef<TerminalCard | null>(null);
  const methodsBefore = useRef(0);
  const timer = useRef<ReturnType<typeof setTimeout>>(undefined);

  useEffect(
    () => () => {
      clearTimeout(timer.current);
      dispatch(resetVerifoneWebViewParams());
    },
    [dispatch],
  );

  /** The page waits for one thing at a time. */
  function after(wait: number, then: () => void) {
    clearTimeout(timer.current);
    timer.current = setTimeout(then, wait);
  }

  function leaveForm(next: 'typing' | 'reloading') {
    phase.current = next;
    ccData.current = null;
    clearTimeout(timer.current);
    setForm(null);
    setWebViewVisible(false);
    dispatch(resetVerifoneWebViewParams());
  }

  const close = (pages: number) => isOnTop(screen) && screen.navigator.popN(pages);

  function fail(errors = '') {
    if (phase.current !== 'parameters' && phase.current !== 'form') return;
    leaveForm('typing');
    setButtonLoading(false);
    dispatch(reportError(errors || 'Unknown error'));
    showAlert(texts.ccWebViewErrorTitle, errors ? texts.verifoneCcDataNotValid : texts.ccWebViewErrorText, [
      { text: texts.okText, onPress: () => close(1) },
    ]);
  }

  useRequestOutcome(selectVerifoneWebViewParamsRequest, {
    onSuccess({ data }) {
      if (phase.current !== 'parameters') return;
      const prepared = prepareVerifoneWebViewParams(data);
      if (!prepared) return fail();
      phase.current = 'form';
      setForm(prepared);
      after(waits.form, fail);
    },
    onFailure: () => fail(),
  });

  // The receipt has come, so the card is registered even where the list can't be had. The button stays busy.
  function onCardsReloaded() {
    if (phase.current !== 'reloading') return;
    phase.current = 'closing';
    if (selectMethodCount(getState()) !== methodsBefore.current) return after(waits.closing, () => close(2));
    setButtonLoading(false);
    const ok = { text: texts.okText, onPress: () => after(waits.closingAfterAlert, () => close(2)) };
    showAlert(texts.info, texts.creditCardAddingWithDelay, [ok], { cancelable: false });
  }
  useRequestOutcome(selectCardListStatus, { onSuccess: onCardsReloaded, onFailure: onCardsReloaded });

  function waitForNextRedirection({ site }: TerminalForm) {
    after(waits.redirection, () => {
      // A bank's own page doesn't answer.
      after(waits.answer, () => setWebViewVisible(true));
      webView.current?.runScript(askScript(site));
    });
  }

  return {
    form,
    webView,
    buttonLoading,
    webViewVisible,
    onWebViewError: () => fail(),

    loadVerifoneWebViewParams(card: TerminalCard) {
      if (phase.current !== 'typing') return;
      phase.current = 'parameters';
      ccData.current = card;
      methodsBefore.current = selectMethodCount(getState());
      setButtonLoading(true);
      dispatch(getVerifoneWebViewParams(card.cardType));
    },

    onWebViewLoadEnd(address: string | null) {
      if (!form || phase.current !== 'form') return;
      const step = stepAt(form, address);
      if (step === 'receipt') {
        leaveForm('reloading');
        dispatch(getCreditCards());
      } else if (step) {
        waitForNextRedirection(form);
        if (step !== 'form' || !ccData.current) return;
        webView.current?.runScript(fillScript(form.site, ccData.current));
        ccData.current = null;
      }
    },

    onWebViewMessage(text: string) {
      const answer = readAnswer(text);
      if (!answer || phase.current !== 'form') return;
      if (answer === 'gone') setWebViewVisible(true);
      else fail(answer.errors);
    },
  };
}
