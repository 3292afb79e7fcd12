import type { PaymentMethod } from '@/api/records';
import { texts } from '@/core/texts/texts';
import { AnimatedListItem, type AnimatedListItemProps } from '@/ui/rows/AnimatedListItem';
import { LIST_TYPES, type ListType } from '../rules/listTypes';
import { SelectActionIcon, SettingsActionIcon } from './cardIcons';
import { stylize } from './creditCardStyles';

export type MethodItemProps = {
  card: PaymentMethod;
  listType: ListType;
  selectCard: (card: PaymentMethod) => void;
};
export type StoredMethodItemProps = MethodItemProps & { openSettings: (card: PaymentMethod) => void };

type MethodRowProps = MethodItemProps &
  Partial<StoredMethodItemProps> &
  Pick<AnimatedListItemProps, 'faceIcon' | 'titleText' | 'contentText' | 'additionText'>;

/** A way to pay in a list. One that has settings ends in their button; any other is a single button. */
export function MethodRow({ card, listType, selectCard, openSettings, ...look }: MethodRowProps) {
  const picks = listType === LIST_TYPES.SELECT_LIST;
  const press = () => (picks ? selectCard(card) : openSettings?.(card));

  return openSettings ? (
    <AnimatedListItem
      {...look}
      actionType="DOUBLED"
      style={stylize('ccItem')}
      actionIcon={<SettingsActionIcon />}
      actionLabel={[texts.creditCardSettingsPageTitle, card.title].filter(Boolean).join(': ')}
      onDataPress={press}
      onPress={() => openSettings(card)}
    />
  ) : (
    <AnimatedListItem
      {...look}
      actionType="WIDE"
      style={stylize('ccItem')}
      actionIcon={picks && <SelectActionIcon />}
      onPress={press}
    />
  );
}
