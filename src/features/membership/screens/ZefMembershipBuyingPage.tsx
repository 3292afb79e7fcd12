import { useEffect, useState } from 'react';
import { Image, View } from 'react-native';
import type { PaymentMethod } from '@/api/records';
import { config } from '@/core/config/config';
import { specificImages } from '@/core/config/specificImages';
import { isOnTop } from '@/core/navigation/isOnTop';
import type { ScreenProps } from '@/core/navigation/Navigator';
import { openingOnce } from '@/core/navigation/openingOnce';
import { routeTo } from '@/core/navigation/routeTo';
import { useAppSelector, useAppStore } from '@/core/state/hooks';
import { useRequestOutcome } from '@/core/state/outcomes/useRequestOutcome';
import { textOf, texts } from '@/core/texts/texts';
import { selectUserProfile } from '@/features/account/state/profileSelectors';
import { CartBottomButtons } from '@/features/cart/components/CartBottomButtons';
import { selectSelectedCreditCard } from '@/features/cart/state/cartSelectors';
import { confirmOnce } from '@/ui/system/confirmOnce';
import { Text } from '@/ui/Text';
import { Touchable } from '@/ui/Touchable';
import { stylize } from '../components/membershipBuyingStyles';
import { MembershipCodeLink } from '../components/MembershipCodeLink';
import { MembershipProductList } from '../components/MembershipProductList';
import { MembershipStatusPanel } from '../components/MembershipStatusPanel';
import { cancelMembership, changeMembershipCc, getMembershipItems } from '../state/membershipActions';
import * as selectors from '../state/membershipSelectors';
import { paidWith, purchaseMembership } from '../state/purchaseMembership';

/** Buys, changes and ends a membership. The outcomes are told by `membershipWorkers`: the guest may have left. */
export function ZefMembershipBuyingPage(screen: ScreenProps<'ZefMembershipBuyingPage'>) {
  const { route, navigator } = screen;
  const store = useAppStore();
  const [selectedMembership, setSelectedMembership] = useState<string | null>(null);
  const { membership } = useAppSelector(selectUserProfile);
  const products = useAppSelector(selectors.selectMemberships);
  const isListLoading = useAppSelector(selectors.selectMembershipsLoading);
  const chosen = useAppSelector(state => selectors.selectProductOnSale(state, selectedMembership));
  const isBuying = useAppSelector(selectors.selectIsBuying);
  const card = useAppSelector(selectSelectedCreditCard);
  const level = membership?.memberLevel ?? 0;
  if (selectedMembership && !chosen) setSelectedMembership(null);

  useEffect(() => {
    if (!route.languageChange) store.dispatch(getMembershipItems());
  }, [route.languageChange, store]);
  useRequestOutcome(selectors.selectBuyMembershipStatus, {
    onSuccess() {
      setSelectedMembership(null);
      if (isOnTop(screen)) navigator.pop();
    },
  });

  const open = openingOnce(screen).push;
  const openCards = (onSelectCc?: (picked: PaymentMethod) => void) =>
    open(routeTo('SelectCreditCard', { listType: 'SELECT_LIST', onSelectCc }));
  // As it is when the guest has decided: a purchase may have replaced it meanwhile.
  const heldId = () => selectUserProfile(store.getState()).membership?.id;

  function changeCard(picked: PaymentMethod) {
    const id = heldId();
    if (id) store.dispatch(changeMembershipCc(id, paidWith(picked)));
  }
  function cancel() {
    const id = heldId();
    if (id && !selectors.selectIsCancelling(store.getState())) store.dispatch(cancelMembership(id));
  }

  return (
    <View style={stylize('page')}>
      <View aria-hidden style={stylize('backdrop')}>
        <Image
          source={specificImages.PROFILE_PAGE_BACKGROUND}
          resizeMode="contain"
          style={stylize('picture')}
        />
      </View>
      <View style={stylize(products.length >= 3 ? 'upperFilling' : 'upper')}>
        <Text role="heading" style={stylize('title')}>
          {textOf(`membershipBuyingPageTitle_${level}`)}
        </Text>
        <Text style={stylize('description')}>{textOf(`membershipBuyingPageText_${level}`)}</Text>
        <Touchable
          onPress={() => open(routeTo('EventInfoPage', { eventInformationUrl: config.membershipInfoUrl }))}
        >
          <Text style={stylize('webLink')}>{texts.membershipWebLink}</Text>
        </Touchable>
        <MembershipProductList
          products={products}
          selectedId={chosen?.id}
          onSelect={setSelectedMembership}
          isLoading={isListLoading}
        />
      </View>
      {membership && (
        <MembershipStatusPanel
          membership={membership}
          onChangeCard={() => openCards(changeCard)}
          onCancel={() =>
            confirmOnce(texts.cancelMembershipAlertTitle, texts.cancelMembershipAlertText, cancel)
          }
        />
      )}
      <MembershipCodeLink />
      {chosen && (
        <CartBottomButtons
          selectedCreditCard={card}
          registerCard={() => openCards()}
          submitOrder={() => void purchaseMembership(store, chosen.id, () => isOnTop(screen))}
          price={chosen.price ?? 0}
          submitButtonLoading={isBuying}
        />
      )}
    </View>
  );
}
