/*
 * Shows one input for a code and a button that sends it. The text lives in the store and not in
 * the component: typing dispatches `setCode` and the field shows what `selectCode` returns, so a
 * reset made elsewhere is seen here too. Sending goes through `sendCode`, whose request status
 * drives the button's loading state and closes the keyboard on success.
 */
import { useEffect, useRef } from 'react';
import { ScrollView, TextInput, View } from 'react-native';
import type { RouteTitle } from '@/core/navigation/_navPages';
import { isOnTop } from '@/core/navigation/isOnTop';
import type { ScreenProps } from '@/core/navigation/Navigator';
import { useHasFocus } from '@/core/navigation/useHasFocus';
import { useAppSelector, useAppStore } from '@/core/state/hooks';
import { isLoading } from '@/core/state/outcomes/requestStatus';
import { useRequestOutcome } from '@/core/state/outcomes/useRequestOutcome';
import { texts } from '@/core/texts/texts';
import { keyboard } from '@/platform/keyboard/keyboard';
import { SubmitButton } from '@/ui/buttons/SubmitButton';
import { Text } from '@/ui/Text';
import { sendCode, setCode } from '../state/codesActions';
import { selectCode, selectSendCodeStatus } from '../state/codesReducer';
import { stylize } from './codesPageStyles';

/**
 * One of these titles anywhere in the current routes, not just on top, makes `atPlace` true in
 * `send`.
 */
const placePages: RouteTitle[] = ['MainPage', 'ZefEventMainPage', 'ZefVenueMainPage'];

/** Takes a code of any kind. What it was good for is carried out by `codeOutcomes`. */
export function CodesInputPage(screen: ScreenProps<'CodesInputPage'>) {
  const { getState, dispatch } = useAppStore();
  const code = useAppSelector(selectCode);
  const status = useAppSelector(selectSendCodeStatus);

  const input = useRef<TextInput>(null);
  const hasFocus = useHasFocus();
  // Runs when `hasFocus` changes, so the input is focused again each time that turns true, not
  // just after mounting.
  useEffect(() => {
    if (hasFocus) input.current?.focus();
  }, [hasFocus]);

  const send = () => {
    // The status is read from the store at the moment of the call, because `status` from the last
    // render may be stale and let a second submit through. The keyboard's submit key comes here
    // too and knows nothing of the button's `notActive`, hence the check for a missing code.
    if (!code || isLoading(selectSendCodeStatus(getState()))) return;
    const atPlace = screen.navigator.getCurrentRoutes().some(({ title }) => placePages.includes(title));
    dispatch(sendCode(code, atPlace));
  };
  // The keyboard is left alone if another page is on top by then, since it may belong to an input
  // there.
  useRequestOutcome(selectSendCodeStatus, { onSuccess: () => isOnTop(screen) && keyboard.dismiss() });

  return (
    <View style={stylize('pageContainer')}>
      <ScrollView keyboardShouldPersistTaps="handled" contentContainerStyle={stylize('pageContent')}>
        <Text role="heading" style={stylize('pageTitle')}>
          {texts.codesDrawerLink}
        </Text>
        <Text style={stylize('pageDescription')}>{texts.codesPageDescription}</Text>
        <View style={stylize('codesInputWrapper')}>
          <View style={stylize('codesInputBorder')}>
            <TextInput
              ref={input}
              aria-label={texts.codesDrawerLink}
              autoCapitalize="characters"
              autoCorrect={false}
              underlineColorAndroid="transparent"
              style={stylize('codesInput')}
              value={code}
              onChangeText={text => dispatch(setCode(text))}
              onSubmitEditing={send}
            />
          </View>
        </View>
      </ScrollView>
      <SubmitButton isLoading={isLoading(status)} notActive={!code} onPress={send} />
    </View>
  );
}
