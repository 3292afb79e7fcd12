/*
 * Shows a picture for the order beside its code as text and the guest's name. The picture is
 * chosen in a fixed order: the face if the order has a rating, otherwise a cover while the status
 * doesn't allow the code, otherwise the QR code. Pressing the face dispatches a toggle of the
 * rating's visibility, and the same action goes out with null when the component unmounts.
 */
import { useEffect } from 'react';
import { View } from 'react-native';
import type { OrderRecord } from '@/api/records';
import { useAppDispatch, useAppSelector } from '@/core/state/hooks';
import { texts } from '@/core/texts/texts';
import { getUserFullName } from '@/features/account/state/profileSelectors';
import { windowSize } from '@/platform/windowSize/windowSize';
import { Icon } from '@/ui/icons/Icon';
import { QrCode } from '@/ui/QrCode';
import { Text } from '@/ui/Text';
import { canShowOrderQrCode, currentCode } from '../../rules/orderStatus';
import { codeText, isSeatOrder, seatText } from '../../rules/orderTexts';
import { isRating } from '../../rules/ratings';
import { toggleOrderRatingVisibility } from '../../state/orderActions';
import { orderIcon } from '../orderIcon';
import { RatingPointButton } from '../rating/RatingPointButton';
import { stylize } from './orderDetailsStyles';

/** What the guest shows at the counter. Once the order is rated, its face takes the code's place. */
export function OrderQrPart({ order }: { order: OrderRecord }) {
  const dispatch = useAppDispatch();
  const name = useAppSelector(getUserFullName);
  // A third of the window's width, rounded down: 400 gives 133. The cover's inner box and icon are
  // 20 larger, so 153, and being centred they reach 10 beyond the outer box on each side.
  const size = Math.floor(windowSize.get().width / 3);
  // This also decides on the seat text below, which doesn't look at the rating: a rated seat order
  // still shows it while its status keeps the code covered.
  const covered = !canShowOrderQrCode(currentCode(order));

  // Nothing happens on mount, as the effect only returns its cleanup. The void operator discards
  // what dispatch returns, so the cleanup gives back undefined.
  useEffect(() => () => void dispatch(toggleOrderRatingVisibility(null)), [dispatch]);

  // A missing verificationCode reaches QrCode as an empty string, while a code of 0 stays "0",
  // because ?? replaces just null and undefined.
  return (
    <View style={stylize('orderQRPart')}>
      <View style={stylize('qrCode')}>
        {isRating(order.userRating) ? (
          <RatingPointButton
            id={order.userRating}
            iconSize={size}
            label={texts.instantFeedbackTitle}
            onPress={() => dispatch(toggleOrderRatingVisibility())}
          />
        ) : covered ? (
          // No code lies under it: a brand's cover may be transparent, and any is while the page fades in.
          <View
            accessible
            role="img"
            aria-label={texts.waitQrCode}
            style={[stylize('qrIcon'), { width: size, height: size }]}
          >
            <View style={[stylize('qrIcon'), { width: size + 20, height: size + 20 }]}>
              <Icon {...orderIcon('QR_DISABLED')} size={size + 20} />
            </View>
          </View>
        ) : (
          <QrCode value={String(order.verificationCode ?? '')} size={size} />
        )}
      </View>
      <View style={stylize('orderDetailCodeAndName')}>
        <Text style={stylize('orderQrVerificationCode')}>{codeText(order)}</Text>
        <Text style={stylize('orderQrUserName')}>{name}</Text>
        {covered && isSeatOrder(order) && <Text style={stylize('orderQrSeatRoute')}>{seatText(order)}</Text>}
      </View>
    </View>
  );
}
