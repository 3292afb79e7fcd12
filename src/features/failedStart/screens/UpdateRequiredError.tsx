import { texts } from '@/core/texts/texts';
import { ContainerView } from '@/ui/layout/ContainerView';
import { ErrorText } from '../components/ErrorText';
import { stylize } from '../components/networkErrorStyles';

/** The server no longer talks to this version. Only an update leads on. */
export function UpdateRequiredError() {
  return (
    <ContainerView styleContainer={stylize('pageContainer')}>
      <ErrorText text={texts.appUpdateText} />
    </ContainerView>
  );
}
