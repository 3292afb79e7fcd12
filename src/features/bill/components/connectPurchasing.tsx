import { useEffect, useLayoutEffect, useState, type ComponentType } from 'react';
import { shallowEqual } from 'react-redux';
import { useAppSelector, useAppStore } from '@/core/state/hooks';
import {
  purchasingSteps,
  selectPurchasing,
  type PurchasingSurroundings,
  type Redirections,
} from '../navigation/purchasingSteps';

export type PurchasingProps = ReturnType<typeof selectPurchasing> &
  ReturnType<typeof purchasingSteps>['forScreen'];

/** Gives a checkout screen of the bill its three checks, and `onPurchaseSuccess`, which leads on from it. */
export function connectPurchasing({
  redirectViewToAction = {},
}: { redirectViewToAction?: Redirections } = {}) {
  return <Props extends object>(Screen: ComponentType<Props & PurchasingProps>) =>
    function Purchasing(props: Props & PurchasingSurroundings) {
      const store = useAppStore();
      const values = useAppSelector(selectPurchasing, shallowEqual);
      const [steps] = useState(() => purchasingSteps(store, props, redirectViewToAction));
      useLayoutEffect(() => steps.follow(props));
      useEffect(() => steps.close, [steps]);
      return <Screen {...props} {...values} {...steps.forScreen} />;
    };
}
