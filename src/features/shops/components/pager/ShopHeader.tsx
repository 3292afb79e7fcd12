/*
 * Lays a shop's name, an info button and the page dots over its picture, with a link back to the
 * choice of shops when there are several. The pager supplies the page numbers and the action of
 * that link, while the other presses open pages from here. The length of the name decides which
 * extra styles apply.
 */
import { View } from 'react-native';
import type { ShopRecord } from '@/api/records';
import { routeTo } from '@/core/navigation/routeTo';
import { useOpenPage } from '@/core/navigation/useOpenPage';
import { texts } from '@/core/texts/texts';
import { DELIVERY_TYPES, sameDeliveryType } from '@/features/dataSource/rules/deliveryTypes';
import { IconButton } from '@/ui/buttons/IconButton';
import { Icon } from '@/ui/icons/Icon';
import { Text } from '@/ui/Text';
import { Touchable } from '@/ui/Touchable';
import { stylize } from '../productsPageStyles';
import { ShopPicture } from '../ShopPicture';
import { PageDots } from './PageDots';
import { themeIcon } from './themeIcon';

/** From so many letters on, a name is drawn smaller. */
const LONG_NAME = 15;

type ShopHeaderProps = { shop: ShopRecord; pagesCount: number; selectedPage: number; chooseShop: () => void };

/** A shop's picture with its name, which stays in sight when the rest has slid away. */
export function ShopHeader({ shop, pagesCount, selectedPage, chooseShop }: ShopHeaderProps) {
  const open = useOpenPage();
  // A shop without a name gets an empty line instead of an error.
  const name = shop.name?.toUpperCase() ?? '';
  // Measured on the capitals, as drawn, which can be longer than the name itself: "ß" becomes
  // "SS". A name of 14 letters is short and one of 15 is long.
  const isLong = name.length >= LONG_NAME;
  // The title keeps the name as the record spells it, not in capitals.
  const openInfo = () => open(routeTo('ShopInfoPage', { navTitle: shop.name, shop }));
  // Decides what a press on the name does: a shop that delivers to the seat leads to the choice of
  // seat, any other to its info page. The info button opens the info page in both cases.
  const bringsToSeat = sameDeliveryType(shop.deliveryType, DELIVERY_TYPES.SEAT);

  // The first inner View is drawn even without the link, so the box has two children for its
  // layout in either case.
  return (
    <ShopPicture shop={shop} style={stylize('shopImageContainer')}>
      <View>
        {pagesCount > 1 && (
          <Touchable style={stylize('shopsBackLink')} onPress={chooseShop}>
            <Text style={stylize('shopsLink')}>{texts.chooseShopLink.toUpperCase()}</Text>
            <Icon {...themeIcon('SHOPS_LINK')} style={stylize('openShopsLinkIcon')} />
          </Touchable>
        )}
      </View>
      <View>
        <View style={[stylize('shopNameLine'), isLong && stylize('shopNameContainer')]}>
          <Touchable
            style={stylize('shopNameButton')}
            onPress={bringsToSeat ? () => open(routeTo('SeatSelectPage')) : openInfo}
          >
            <Text numberOfLines={2} style={[stylize('shopName'), isLong && stylize('bigShopName')]}>
              {name}
            </Text>
          </Touchable>
          <IconButton
            {...themeIcon('SHOP_INFO')}
            aria-label={texts.shopInfoButton}
            hitSlop={8}
            style={[stylize('infoIcon'), isLong && stylize('marginBottom')]}
            onPress={openInfo}
          />
        </View>
        <PageDots pagesCount={pagesCount} selectedPage={selectedPage} />
      </View>
    </ShopPicture>
  );
}
