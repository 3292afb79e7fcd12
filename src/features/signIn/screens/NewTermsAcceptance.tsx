import { useState } from 'react';
import { View } from 'react-native';
import { config } from '@/core/config/config';
import type { ScreenProps } from '@/core/navigation/Navigator';
import { routeTo } from '@/core/navigation/routeTo';
import { useAppSelector, useAppStore } from '@/core/state/hooks';
import { isLoading } from '@/core/state/outcomes/requestStatus';
import { useRequestOutcome } from '@/core/state/outcomes/useRequestOutcome';
import { texts } from '@/core/texts/texts';
import { updateUserAcceptedTerms } from '@/features/account/state/profileActions';
import * as user from '@/features/account/state/profileSelectors';
import { toast } from '@/platform/toast/toast';
import { SaveButton } from '@/ui/secondKit/SaveButton';
import { Text } from '@/ui/Text';
import { NewTermsBlock } from '../components/terms/NewTermsBlock';
import { stylize, stylizeConst } from '../components/terms/newTermsStyles';

/** Stands before the home page until a customer has accepted terms that have changed. */
export function NewTermsAcceptance({ navigator }: ScreenProps<'NewTermsAcceptance'>) {
  const { dispatch, getState } = useAppStore();
  const { status } = useAppSelector(user.selectTermsAcceptedRequest);
  const [termsAccepted, setTermsAccepted] = useState(false);

  useRequestOutcome(user.selectTermsAcceptedRequest, {
    onSuccess() {
      if (user.selectUserProfile(getState()).termsAccepted)
        navigator.resetTo(routeTo(config.UI_CONFIG.StartPage.id));
    },
    onFailure: () => toast.show(texts.profileSaveErrorText),
  });

  const save = () => {
    const termsAcceptedVersion = user.selectCurrentTermsVersion(getState());
    dispatch(updateUserAcceptedTerms({ termsAccepted, termsAcceptedVersion }));
  };

  return (
    <View style={stylize('pageContainer')}>
      <View style={stylize('pageContent')}>
        <View style={stylize('pagePadding')}>
          <Text style={stylize('pageTitle')}>{texts.newTermsPageTitle}</Text>
          <Text style={stylize('pageDescription')}>{texts.newTermsPageDescription}</Text>
        </View>
        <NewTermsBlock
          termsStatus={termsAccepted}
          onTermsStatusChanged={setTermsAccepted}
          onLinkPress={() => navigator.push(routeTo('AboutTavleroPage'))}
        />
      </View>
      <SaveButton
        buttonText={texts.saveButton}
        buttonStyle={stylize('saveButton')}
        buttonTextStyle={stylize('saveButtonText')}
        notActiveButtonTextStyle={stylize('notActiveSaveButtonText')}
        disabledButtonStyle={stylize('disabledSaveButton')}
        iconColor={termsAccepted ? stylizeConst('COLOR_SAVE_BUTTON') : undefined}
        notActive={!termsAccepted}
        isLoading={isLoading(status)}
        onPress={save}
      />
    </View>
  );
}
