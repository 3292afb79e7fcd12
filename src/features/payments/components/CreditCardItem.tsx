import { CardIcon } from './cardIcons';
import { MethodRow, type StoredMethodItemProps } from './MethodRow';

export function CreditCardItem(props: StoredMethodItemProps) {
  const { methodCode, title, cardName } = props.card;
  return (
    <MethodRow
      {...props}
      faceIcon={<CardIcon methodCode={methodCode} />}
      titleText={title}
      additionText={cardName}
    />
  );
}
