import { View } from 'react-native';
import { asyncStorage } from '@/core/helpers/storage/asyncStorage';
import type { ScreenProps } from '@/core/navigation/Navigator';
import { routeTo } from '@/core/navigation/routeTo';
import { setAppUnlockKey } from '@/core/session/appActions';
import { selectAppUnlockKey, setAppUnlockKey as setTypedKey } from '@/core/session/appSettingsReducer';
import { setUnLockAppStatus } from '@/core/session/errorReducer';
import { selectStartDataRequestStatus } from '@/core/session/selectors';
import { useAppDispatch, useAppSelector } from '@/core/state/hooks';
import { isSuccess } from '@/core/state/outcomes/requestStatus';
import { texts } from '@/core/texts/texts';
import { logError } from '@/platform/logError';
import { storage } from '@/platform/storage/storage';
import { DropIn } from '@/ui/DropIn';
import { TavleroInput } from '@/ui/form/TavleroInput';
import { ContainerView } from '@/ui/layout/ContainerView';
import { ErrorText } from '../components/ErrorText';
import { TryAgainButton } from '../components/TryAgainButton';
import { stylize, stylizeConst } from './unlockAppPageStyles';

/** The key travels in a header of every request, and headers carry nothing else unharmed. */
const printable = (text: string) => text.replace(/[^\x20-\x7e]/g, '');

/** Asks for the key of a platform that is closed to the public. */
export function UnlockAppPage({ navigator }: ScreenProps) {
  const dispatch = useAppDispatch();
  const key = useAppSelector(selectAppUnlockKey);
  const startDataLoaded = isSuccess(useAppSelector(selectStartDataRequestStatus));

  const reloadStartData = () => {
    dispatch(setUnLockAppStatus(false, startDataLoaded));
    storage.setItem(asyncStorage.APP_UNLOCK_KEY, key).catch(error => logError('Access key', error));
    dispatch(setAppUnlockKey(key));
    navigator.resetTo(routeTo('LoadingPage'));
  };

  return (
    <ContainerView styleContainer={stylize('pageContainer')}>
      <DropIn style={stylize('errorStyle')}>
        <ErrorText text={texts.unlockAppPageDescription} />
        <View style={stylize('inputContainer')}>
          <TavleroInput
            style={[stylize('keyField'), !key && stylize('emptyField')]}
            placeholder={texts.unlockAppPagePlaceHolder}
            placeholderTextColor={stylizeConst('COLOR_UNDERLINE_TEXT_INPUT')}
            autoCapitalize="none"
            autoCorrect={false}
            underlineColorAndroid={stylizeConst('COLOR_UNDERLINE_TEXT_INPUT')}
            value={key}
            onChangeText={text => dispatch(setTypedKey(printable(text)))}
          />
        </View>
        <TryAgainButton
          appStartDataLoading={false}
          reloadStartData={reloadStartData}
          text={texts.unlockAppPageButton}
        />
      </DropIn>
    </ContainerView>
  );
}
