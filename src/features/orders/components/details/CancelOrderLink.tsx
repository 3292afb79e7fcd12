/*
 * Shows a link that asks for confirmation, dispatches the cancellation of one order and reports
 * how it ended. Control runs from ask to send to the store, and comes back when the request flag
 * changes, upon which the error or the reply is read from the state. The selectors take no order
 * id, so a ref marks a request as sent from here.
 */
import { useRef } from 'react';
import { useAppStore } from '@/core/state/hooks';
import { useStoreChange } from '@/core/state/useStoreChange';
import { texts } from '@/core/texts/texts';
import { toast } from '@/platform/toast/toast';
import { TextLinkButton } from '@/ui/buttons/TextLinkButton';
import { confirmOnce } from '@/ui/system/confirmOnce';
import { cancelOrder, type CancelReply } from '../../state/orderActions';
import {
  selectCancelOrderError,
  selectCancelOrderRequest,
  selectCancelOrderSuccess,
} from '../../state/orderSelectors';
import { stylize } from './orderDetailsStyles';

type CancelOrderLinkProps = { orderId: string; onCancelled: (reply: CancelReply) => void };

export function CancelOrderLink({ orderId, onCancelled }: CancelOrderLinkProps) {
  const { dispatch, getState } = useAppStore();
  // Another order's page may lie under this one.
  const sent = useRef(false);

  useStoreChange(selectCancelOrderRequest, pending => {
    // The start of a request passes through here too and is skipped as pending.
    if (pending || !sent.current) return;
    sent.current = false;
    const reply = selectCancelOrderSuccess(getState());
    // The error is tested first, so a reply in the state doesn't count as success beside it. With
    // neither, nothing happens.
    if (selectCancelOrderError(getState())) toast.show(texts.cancelOrderErrorText);
    else if (reply) onCancelled(reply);
  });

  const send = () => {
    // The ref changes at once, without waiting for a render, so a second confirmation before the
    // answer dispatches nothing.
    if (sent.current) return;
    sent.current = true;
    dispatch(cancelOrder(orderId));
  };
  const ask = () => confirmOnce(texts.confirmOrderCancelTitle, texts.confirmOrderCancelText, send);

  return (
    <TextLinkButton
      text={texts.cancelOrderLink}
      style={stylize('cancelOrderLink')}
      textStyle={stylize('cancelOrderLinkText')}
      onPress={ask}
    />
  );
}
