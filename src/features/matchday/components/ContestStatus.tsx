import { View } from 'react-native';
import { useAppDispatch, useAppSelector } from '@/core/state/hooks';
import { texts } from '@/core/texts/texts';
import { selectCurrentEvent } from '@/features/dataSource/state/mainSelectors';
import { Loader } from '@/ui/Loader';
import { loadOpeningGoal } from '../state/matchdayActions';
import { stylize, stylizeConst } from './goalStyles';
import { ReloadView } from './ReloadView';

/** In place of a page while the contest loads, or after that has failed. */
export function ContestStatus({ loading }: { loading: boolean }) {
  const dispatch = useAppDispatch();
  const event = useAppSelector(selectCurrentEvent);
  return (
    <View style={stylize('page')}>
      {loading ? (
        <Loader color={stylizeConst('COLOR_LOADER')} />
      ) : (
        <ReloadView
          text={texts.loadOpeningGoalError}
          look={{ stylize, stylizeConst }}
          onReload={() => event && dispatch(loadOpeningGoal(event.id))}
        />
      )}
    </View>
  );
}
