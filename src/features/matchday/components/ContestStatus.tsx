import { View } from 'react-native';
import { texts } from '@/core/texts/texts';
import { Loader } from '@/ui/loaders/Loader';
import { useReloadContest } from '../hooks/useReloadContest';
import { stylize, stylizeConst } from './goalStyles';
import { ReloadView } from './ReloadView';

/** In place of a page while the contest loads, or after that has failed. */
export function ContestStatus({ loading }: { loading: boolean }) {
  const reload = useReloadContest();
  return (
    <View style={stylize(loading ? 'errorPage' : 'page')}>
      {loading ? (
        <Loader color={stylizeConst('COLOR_LOADER')} />
      ) : (
        <ReloadView text={texts.loadOpeningGoalError} look={{ stylize, stylizeConst }} onReload={reload} />
      )}
    </View>
  );
}
