import { useEffect, useState } from 'react';
import type { Id } from '@/api/records';
import { useAppStore } from '@/core/state/hooks';
import { isError } from '@/core/state/outcomes/requestStatus';
import { useStoreChange } from '@/core/state/useStoreChange';
import {
  getMarketingMessage,
  getMarketingMessages,
  setMarketingMessage,
} from '../state/marketingMessagesActions';
import { selectMarketingMessage, selectMarketingMessages } from '../state/marketingMessagesReducer';

/**
 * A message from the list, or else from the server. The store has one place for it, and two pages are open while one
 * replaces the other: so each page keeps what it hears of its own message.
 */
export function useMessage(messageId: Id) {
  const { dispatch, getState } = useAppStore();
  const [listed] = useState(() =>
    selectMarketingMessages(getState()).data.find(({ campaignId }) => campaignId === messageId),
  );
  const [own, setOwn] = useState({ message: listed ?? null, failed: false });

  useStoreChange(selectMarketingMessage, ({ messageId: about, data, status }) => {
    if (about === messageId) setOwn(({ message }) => ({ message: data ?? message, failed: isError(status) }));
  });

  useEffect(() => {
    if (listed) dispatch(setMarketingMessage(listed));
    else {
      dispatch(getMarketingMessage(messageId));
      dispatch(getMarketingMessages());
    }
    return () => {
      if (selectMarketingMessage(getState()).messageId === messageId) dispatch(setMarketingMessage(null));
    };
  }, [listed, messageId, dispatch, getState]);

  return { ...own, retry: () => dispatch(getMarketingMessage(messageId)) };
}
