import { useEffect, useState } from 'react';
import { ScrollView, View } from 'react-native';
import { config } from '@/core/config/config';
import { constants } from '@/core/helpers/constants';
import type { ScreenProps } from '@/core/navigation/Navigator';
import { routeTo } from '@/core/navigation/routeTo';
import { setStartPageRouteByPn } from '@/core/navigation/setStartPageRouteByPn';
import { useHasFocus } from '@/core/navigation/useHasFocus';
import { useOpenPage } from '@/core/navigation/useOpenPage';
import { useAppDispatch, useAppSelector } from '@/core/state/hooks';
import { texts } from '@/core/texts/texts';
import { useFullBrightness } from '@/platform/brightness/useFullBrightness';
import { RefreshControl } from '@/platform/RefreshControl/RefreshControl';
import { TextLinkButton } from '@/ui/buttons/TextLinkButton';
import { EmptyPage } from '@/ui/emptyPage/EmptyPage';
import { Text } from '@/ui/Text';
import { CancelOrderLink } from '../components/details/CancelOrderLink';
import { stylize, stylizeConst } from '../components/details/orderDetailsStyles';
import { OrderQrPart } from '../components/details/OrderQrPart';
import { OrderSections } from '../components/details/OrderSections';
import { InfoLayer, type InfoParams } from '../components/InfoLayer';
import { useOrderRefresh } from '../hooks/useOrderRefresh';
import { currentCode } from '../rules/orderStatus';
import { statusDescription } from '../rules/orderTexts';
import { printOrderReceipt, toggleOrderRatingVisibility } from '../state/orderActions';
import { selectOrder, selectOrderRatingVisible } from '../state/orderSelectors';
import { InstantFeedback } from './InstantFeedback';

declare module '@/core/navigation/RouteRecord' {
  interface RouteParams {
    /** An order that was opened as an open one has no link to the feedback page. */
    OrderDetailsPage: InfoParams & { orderId: string; isActiveOrder?: boolean };
  }
}

/** One order: its code for the counter, how far it is, its rating, and what it holds. */
export function OrderDetailsPage({ route, navigator }: ScreenProps<'OrderDetailsPage'>) {
  const { orderId } = route;
  const dispatch = useAppDispatch();
  const open = useOpenPage();
  const order = useAppSelector(state => selectOrder(state, orderId));
  const ratingVisible = useAppSelector(selectOrderRatingVisible);
  const refresh = useOrderRefresh(orderId, route.languageChange);
  const [info, setInfo] = useState<InfoParams>(route);

  useFullBrightness(useHasFocus() && currentCode(order) === 'ready');
  useEffect(() => void dispatch(setStartPageRouteByPn(null)), [dispatch]);

  if (!order)
    return (
      <View style={stylize('pageContainer')}>
        <EmptyPage isLoading={refresh.refreshing} text={texts.loadDataError} callBack={refresh.onRefresh} />
      </View>
    );

  const link = { style: stylize('orderDetailEmailLink'), textStyle: stylize('orderDetailEmailLinkText') };

  return (
    <View style={stylize('pageContainer')}>
      <OrderQrPart order={order} />
      <View aria-live="polite" style={stylize('orderDetailStatusWrapper')}>
        <Text style={stylize('orderDetailDescriptionText')}>{statusDescription(order)}</Text>
      </View>
      <InstantFeedback
        route={route}
        navigator={navigator}
        order={order}
        visible={ratingVisible === true}
        onSubmitSuccess={() => dispatch(toggleOrderRatingVisibility(false))}
      />
      <TextLinkButton
        {...link}
        text={texts.orderFeedBackLink}
        isShow={!route.isActiveOrder && config.freetextRating && Boolean(order.userRating)}
        onPress={() => open(routeTo('OrderFeedBackPage', { orderId }))}
      />
      <View style={[stylize('orderDetailsSeparator'), stylize('upperSeparator')]} />
      <ScrollView
        refreshControl={
          <RefreshControl
            {...refresh}
            colors={[stylizeConst<string>('COLOR_REFRESH_CONTROL_ORDER_DETAILS') ?? '']}
            progressBackgroundColor={constants.defaultBackground}
          />
        }
      >
        <OrderSections order={order} />
        <TextLinkButton
          {...link}
          text={texts.sendReceiptEmail}
          onPress={() => dispatch(printOrderReceipt(orderId))}
        />
        {config.cancelOrderEnabled && (
          <CancelOrderLink
            orderId={orderId}
            onCancelled={({ title, description }) =>
              setInfo({ showInfo: true, infoTitle: title, infoText: description })
            }
          />
        )}
      </ScrollView>
      <InfoLayer
        visible={info.showInfo}
        titleContent={info.infoTitle}
        textContent={info.infoText}
        onClose={() => setInfo({ ...info, showInfo: false })}
      />
    </View>
  );
}
