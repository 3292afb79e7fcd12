import { useState } from 'react';
import { View } from 'react-native';
import { config } from '@/core/config/config';
import { isOnTop } from '@/core/navigation/isOnTop';
import type { ScreenProps } from '@/core/navigation/Navigator';
import { useAppDispatch } from '@/core/state/hooks';
import { texts } from '@/core/texts/texts';
import { toast } from '@/platform/toast/toast';
import { styles } from '@/theme/styles';
import { SubmitButton } from '@/ui/buttons/SubmitButton';
import { TermsViewPage } from '../components/terms/TermsViewPage';
import { setTermsAccept } from '../state/signUpActions';

declare module '@/core/navigation/RouteRecord' {
  interface RouteParams {
    /** Terms that are accepted already are only shown. */
    TermsOfConditionsPage: { termsAccepted?: boolean };
  }
}

/** The terms of use, which a new guest accepts after reading them. */
export function TermsOfConditionsPage(page: ScreenProps<'TermsOfConditionsPage'>) {
  const dispatch = useAppDispatch();
  const [termsWasRead, setTermsWasRead] = useState(!config.readTermsByScroll);
  const [unwatched, setUnwatched] = useState(false);
  const mayAccept = termsWasRead || unwatched;

  const handleAccept = () => {
    if (!mayAccept) return toast.show(texts.termsHaveToReadFully);
    dispatch(setTermsAccept(true));
    if (isOnTop(page)) page.navigator.pop();
  };

  return (
    <View style={styles().viewPager}>
      <TermsViewPage
        source={{ uri: config.aboutTavleroUrl }}
        shouldInjectScript={config.readTermsByScroll}
        onRead={() => setTermsWasRead(true)}
        onUnwatched={setUnwatched}
      />
      {!page.route.termsAccepted && (
        <SubmitButton
          buttonText={texts.ui_button.accept}
          style={!mayAccept && styles().disabledButtonColor}
          underlayColor={styles().disabledButtonColor.backgroundColor}
          onPress={handleAccept}
        />
      )}
    </View>
  );
}
