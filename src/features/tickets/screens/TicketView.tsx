/*
 * Shows one ticket as a card with two sides, with its background and action buttons. The route
 * gives only the id to look up; what is drawn comes from the store, so a renamed or consumed
 * ticket shows its new state at once. Brightness follows from focus, the ticket's presence and
 * whether the form was opened from here.
 */
import { useState } from 'react';
import { Platform } from 'react-native';
import type { TicketRecord } from '@/api/records';
import type { ScreenProps } from '@/core/navigation/Navigator';
import { routeTo } from '@/core/navigation/routeTo';
import { useHasFocus } from '@/core/navigation/useHasFocus';
import { useOpenPage } from '@/core/navigation/useOpenPage';
import { useAppSelector } from '@/core/state/hooks';
import { useFullBrightness } from '@/platform/brightness/useFullBrightness';
import { BackgroundAnimation } from '@/ui/turntable/BackgroundAnimation';
import { PageBackground } from '@/ui/turntable/PageBackground';
import { Turntable } from '@/ui/turntable/Turntable';
import { TicketActionButtons } from '../components/card/TicketActionButtons';
import { TicketCardBack, TicketCardFront } from '../components/card/TicketFaces';
import { stylizeConst } from '../components/ticketStyles';
import { selectTicket } from '../state/ticketsSelectors';

declare module '@/core/navigation/RouteRecord' {
  interface RouteParams {
    TicketView: { ticket: TicketRecord };
  }
}

/** One ticket, for the gate. The page is empty once the list has lost it. */
export function TicketView({ route }: ScreenProps<'TicketView'>) {
  // Gives nothing once the ticket has left the list, even though the route still carries the old
  // record.
  const ticket = useAppSelector(state => selectTicket(state, route.ticket.id));
  const open = useOpenPage();
  // Goes to true on the first edit and never back while the page is mounted.
  const [wasEdited, setEdited] = useState(false);
  // Must stand above the early return, as hooks may not be skipped; with the ticket gone the
  // argument turns false and the brightness is let go. After an edit it stays false on Android,
  // also when focus returns; on iOS focus and ticket alone decide.
  useFullBrightness(useHasFocus() && Boolean(ticket) && !(wasEdited && Platform.OS === 'android'));
  if (!ticket) return null;

  const edit = () => {
    setEdited(true);
    open(routeTo('TicketForm', { ticket }));
  };

  return (
    <PageBackground
      backgroundConfig={{
        uri: ticket.backgroundImageUrl,
        backgroundColor: ticket.backgroundColor || stylizeConst<string>('COLOR_BG_DEFAULT_TICKET_PAGE'),
      }}
    >
      <BackgroundAnimation stylizeConst={stylizeConst} lottieFile={ticket.lottieFile} />
      <Turntable
        frontSide={<TicketCardFront ticket={ticket} />}
        backSide={<TicketCardBack ticket={ticket} />}
      />
      <TicketActionButtons ticket={ticket} openEditTicketForm={edit} />
    </PageBackground>
  );
}
