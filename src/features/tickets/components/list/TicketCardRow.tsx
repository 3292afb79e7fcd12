/*
 * Fits a ticket into the catalogue's common picture row, with a title and a description on it.
 */
import type { TicketRecord } from '@/api/records';
import { texts } from '@/core/texts/texts';
import { PictureRow, type RowPlace } from '@/features/catalogue/components/pictureRow/PictureRow';
import { RowTexts } from '@/features/catalogue/components/pictureRow/RowTexts';
import { rowDescription } from '@/features/coupons/rules/timeTexts';

type TicketCardRowProps = RowPlace & { ticket: TicketRecord; onPress: (ticket: TicketRecord) => void };

/**
 * The row's place, such as index and totalCount, passes straight through to PictureRow. An empty
 * name gets the default title as well as a missing one.
 */
export const TicketCardRow = ({ ticket, onPress, ...place }: TicketCardRowProps) => (
  <PictureRow
    {...place}
    imageUrl={ticket.imageUrl}
    highlighted={ticket.highlighted}
    onPress={() => onPress(ticket)}
  >
    <RowTexts title={ticket.name || texts.defaultTicketName} description={rowDescription(ticket)} />
  </PictureRow>
);
