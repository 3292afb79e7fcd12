import { View } from 'react-native';
import { texts } from '@/core/texts/texts';
import { stylize } from './frontPageStyles';
import { ShowAllButton } from './ShowAllButton';

type ShowAllButtonsProps = { openOffersPage: () => void; openEventsPage: () => void };

export function ShowAllButtons({ openOffersPage, openEventsPage }: ShowAllButtonsProps) {
  return (
    <View style={stylize('showAllButtons')}>
      <ShowAllButton text={texts.showAllBenefits} onPress={openOffersPage} />
      <ShowAllButton text={texts.showAllEvents} onPress={openEventsPage} />
    </View>
  );
}
