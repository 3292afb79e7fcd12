import type { ReactNode } from 'react';
import { Image, View } from 'react-native';
import type { TicketRecord } from '@/api/records';
import { specificImages } from '@/core/config/specificImages';
import { pictureFill } from '@/ui/pictureFill';
import { Text } from '@/ui/Text';
import { CardQrCode } from '@/ui/turntable/CardQrCode';
import { stylize } from '../ticketStyles';

const Face = ({ children }: { children: ReactNode }) => (
  <View style={stylize('ticketCardImage')}>
    <Image
      aria-hidden
      source={specificImages.TICKET_CARD_BACKGROUND}
      resizeMode="contain"
      style={pictureFill}
    />
    {children}
  </View>
);

const Line = ({ text, style }: { text?: string | number | null; style: Parameters<typeof stylize>[0] }) =>
  text ? <Text style={stylize(style)}>{text}</Text> : null;

const TicketQrBlock = ({ ticket }: { ticket: TicketRecord }) => (
  <>
    <Line text={ticket.name} style="ticketViewName" />
    <Line text={ticket.shortDescription} style="ticketShortDescription" />
    <CardQrCode section="TicketsPage" value={ticket.barcode} style={stylize('ticketQrContainer')} />
    <Line text={ticket.verificationNumber} style="ticketVerificationNumber" />
  </>
);

export const TicketCardFront = ({ ticket }: { ticket: TicketRecord }) => (
  <Face>
    <TicketQrBlock ticket={ticket} />
  </Face>
);

export const TicketCardBack = ({ ticket }: { ticket: TicketRecord }) => (
  <Face>
    <Line text={ticket.backsideText} style="ticketCardBakSideText" />
  </Face>
);
