/*
 * Draws the two sides of a ticket card on a common background picture. The front carries the
 * names, the QR code and the verification number, the back a single text. Lines without content
 * take no space.
 */
import type { ReactNode } from 'react';
import { Image, View } from 'react-native';
import type { TicketRecord } from '@/api/records';
import { specificImages } from '@/core/config/specificImages';
import { pictureFill } from '@/ui/pictureFill';
import { Text } from '@/ui/Text';
import { CardQrCode } from '@/ui/turntable/CardQrCode';
import { stylize, stylizeConst } from '../ticketStyles';

/**
 * The image comes before the children, so that they are painted over it. It is decoration and
 * therefore hidden from screen readers.
 */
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

/**
 * The style's type is taken from stylize itself, so a key it doesn't accept fails to compile.
 */
type LineProps = { text?: string | number | null; style: Parameters<typeof stylize>[0]; most?: number };

/**
 * Null, an empty string and the number 0 all draw nothing. Without most the number of lines is
 * unlimited.
 */
const Line = ({ text, style, most }: LineProps) =>
  text ? (
    <Text numberOfLines={most} style={stylize(style)}>
      {text}
    </Text>
  ) : null;

const TicketQrBlock = ({ ticket }: { ticket: TicketRecord }) => (
  <>
    {/* With more lines the number, which the staff ask for, would leave a small phone's card. */}
    <Line text={ticket.name} style="ticketViewName" most={2} />
    <Line text={ticket.shortDescription} style="ticketShortDescription" most={2} />
    <CardQrCode stylizeConst={stylizeConst} value={ticket.barcode} style={stylize('ticketQrContainer')} />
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
