import { ScrollView } from 'react-native';
import { selectAppLanguage } from '@/core/session/appSettingsReducer';
import { useAppDispatch, useAppSelector } from '@/core/state/hooks';
import { isLoading } from '@/core/state/outcomes/requestStatus';
import { useRequestOutcome } from '@/core/state/outcomes/useRequestOutcome';
import { texts } from '@/core/texts/texts';
import { toast } from '@/platform/toast/toast';
import { LanguageSelectRow } from '../components/LanguageSelectRow';
import { stylize } from '../components/settingsStyles';
import { languageLabel, offeredLanguages } from '../rules/languages';
import { setUserLanguage } from '../state/userActions';
import { selectOlderLanguageRequest, selectProfileCopy } from '../state/userSelectors';

/** The guest chooses a language. The app speaks it once the server has saved it. */
export function SettingsPage() {
  const dispatch = useAppDispatch();
  const profile = useAppSelector(selectProfileCopy);
  const appLanguage = useAppSelector(selectAppLanguage);
  const { status } = useAppSelector(selectOlderLanguageRequest);

  useRequestOutcome(selectOlderLanguageRequest, { onFailure: () => toast.show(texts.errorLoadingVenue) });

  return (
    <ScrollView style={stylize('pageContainer')}>
      <LanguageSelectRow
        languages={offeredLanguages()}
        selectedLanguage={languageLabel(profile.language || appLanguage)}
        loading={isLoading(status)}
        onSelectLanguage={language => dispatch(setUserLanguage({ id: profile.id, language }))}
      />
    </ScrollView>
  );
}
