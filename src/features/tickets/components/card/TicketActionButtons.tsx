/*
 * Shows the actions that a ticket allows: editing, and consuming or verifying. The ticket's own
 * flags decide which buttons appear, while the loading state is read from the store by ticket id.
 * Consuming asks for confirmation first; verifying is dispatched directly.
 */
import { View } from 'react-native';
import type { TicketRecord } from '@/api/records';
import { formatDateTime } from '@/core/helpers/time/formatDateTime';
import { useAppSelector, useAppStore } from '@/core/state/hooks';
import { texts } from '@/core/texts/texts';
import { SubmitButton } from '@/ui/buttons/SubmitButton';
import { Icon } from '@/ui/icons/Icon';
import { Spinner } from '@/ui/loaders/Spinner';
import { confirmOnce } from '@/ui/system/confirmOnce';
import { Text } from '@/ui/Text';
import { Touchable } from '@/ui/Touchable';
import { consumeTicket, verifyTicket } from '../../state/ticketActions';
import { selectCanConsumeTicket, selectIsConsuming, selectIsVerifying } from '../../state/ticketsSelectors';
import { stylize, stylizeConst, ticketIcon } from '../ticketStyles';

type Ticket = { ticket: TicketRecord };

/**
 * Editable and consumable are independent, so a ticket may show both buttons, one or none. Within
 * a consumable ticket, consumed swaps the consume button for the verify button.
 */
export const TicketActionButtons = ({
  ticket,
  openEditTicketForm,
}: Ticket & { openEditTicketForm: () => void }) => (
  <View style={stylize('buttons')}>
    {ticket.editable && (
      <View style={stylize('button')}>
        <SubmitButton buttonText={texts.editTicket} onPress={openEditTicketForm} />
      </View>
    )}
    {ticket.consumable && (
      <View style={stylize('button')}>
        {ticket.consumed ? <VerifyButton ticket={ticket} /> : <ConsumeButton ticket={ticket} />}
      </View>
    )}
  </View>
);

/**
 * Turns anything that isn't a string into an empty one, so that the || at the call falls back to
 * the app's standard text. A missing title and an empty one end the same way.
 */
const ownWords = (words: unknown) => (typeof words === 'string' ? words : '');

function ConsumeButton({ ticket: { id, confirmationTitle, confirmationText } }: Ticket) {
  const { getState, dispatch } = useAppStore();
  const isLoading = useAppSelector(state => selectIsConsuming(state, id));
  // The check runs when the user confirms, not when the dialog opens. It reads the store afresh
  // through getState, because the ticket may have changed while the question was on screen and the
  // values of the last render would be out of date.
  const consume = () =>
    confirmOnce(
      ownWords(confirmationTitle) || texts.confirmTicketConsumingTitle,
      ownWords(confirmationText) || texts.confirmTicketConsumingText,
      () => selectCanConsumeTicket(getState(), id) && dispatch(consumeTicket(id)),
      { yes: texts.signOutBtnOk },
    );
  return <SubmitButton buttonText={texts.consume} isLoading={isLoading} onPress={consume} />;
}

/**
 * The whole area is touchable, including the date of consumption. Without a consumeTime only the
 * prefix text stands there. A spinner replaces the label and icon while this ticket is being
 * verified.
 */
function VerifyButton({ ticket: { id, consumeTime } }: Ticket) {
  const { dispatch } = useAppStore();
  const isLoading = useAppSelector(state => selectIsVerifying(state, id));
  return (
    <Touchable activeOpacity={0.7} style={stylize('verifyButton')} onPress={() => dispatch(verifyTicket(id))}>
      <View style={stylize('consumedColumn')}>
        <Text style={stylize('consumedText')}>{texts.consumeCouponDatePrefix}</Text>
        {!!consumeTime && <Text style={stylize('consumedText')}>{formatDateTime(consumeTime)}</Text>}
      </View>
      <View style={stylize('verifyColumn')}>
        {isLoading ? (
          <Spinner size="small" color={stylizeConst('LOADER_VERIFY_BUTTON_COLOR')} />
        ) : (
          <>
            <Text style={stylize('verifyText')}>{texts.verify}</Text>
            <Icon {...ticketIcon('VERIFY_BUTTON')} style={stylize('verifyIcon')} />
          </>
        )}
      </View>
    </Touchable>
  );
}
