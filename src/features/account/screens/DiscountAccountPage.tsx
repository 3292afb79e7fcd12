import { ScrollView } from 'react-native';
import { constants } from '@/core/helpers/constants';
import { useAppDispatch, useAppSelector } from '@/core/state/hooks';
import { useRequestOutcome } from '@/core/state/outcomes/useRequestOutcome';
import { useStoreChange } from '@/core/state/useStoreChange';
import { texts } from '@/core/texts/texts';
import { RefreshControl } from '@/platform/RefreshControl/RefreshControl';
import { toast } from '@/platform/toast/toast';
import { styles } from '@/theme/styles';
import { Text } from '@/ui/Text';
import { DiscountAccountBalance } from '../components/DiscountAccountBalance';
import { stylize, stylizeConst } from '../components/discountAccountStyles';
import { getUserProfileData, refreshDiscountAccount } from '../state/userActions';
import { selectIsRefresh, selectProfileCopy, selectRefreshStatus } from '../state/userSelectors';

/** The balances that pay a part of the guest's purchases. */
export function DiscountAccountPage() {
  const dispatch = useAppDispatch();
  const accounts = useAppSelector(selectProfileCopy).discountAccount ?? [];
  const isRefresh = useAppSelector(selectIsRefresh);

  // A pull and the bar's button only raise the flag; it falls with the answer.
  useStoreChange(selectIsRefresh, raised => raised && dispatch(getUserProfileData()));
  useRequestOutcome(selectRefreshStatus, {
    onSuccess: () => toast.show(texts.discountAccountRefreshSuccess),
    onFailure: () => toast.show(texts.discountAccountRefreshError),
  });

  return (
    <ScrollView
      style={styles().pageContainer}
      refreshControl={
        <RefreshControl
          refreshing={isRefresh}
          onRefresh={() => dispatch(refreshDiscountAccount(true))}
          colors={[stylizeConst<string>('COLOR_PRIMARY') ?? '']}
          progressBackgroundColor={constants.defaultBackground}
        />
      }
    >
      <Text style={stylize('discountAccountTitle')}>{texts.discountAccountTitleText}</Text>
      {accounts.length > 1 ? (
        accounts.map(account => <DiscountAccountBalance key={account.currencyCode} {...account} />)
      ) : (
        <DiscountAccountBalance {...accounts[0]} style={stylize('onlyBalance')} />
      )}
      <Text style={stylize('discountAccountDescription')}>{texts.discountAccountDescription}</Text>
    </ScrollView>
  );
}
