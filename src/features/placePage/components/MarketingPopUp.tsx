import { useEffect, useEffectEvent, useState } from 'react';
import { InfoModal } from '@/ui/modals/InfoModal';

type MarketingPopUpProps = {
  title?: string | null;
  text?: string | null;
  /** The event or the venue that it belongs to. */
  sequenceId: string;
  /** The one whose window was shown last. */
  prevSequenceId: string | null;
  setPopup: (id: string) => void;
};

/** What an event or a venue wants to say first. Whether it does is settled once, when its page opens. */
export function MarketingPopUp({ title, text, sequenceId, prevSequenceId, setPopup }: MarketingPopUpProps) {
  const [visible, setVisible] = useState(() => prevSequenceId !== sequenceId && Boolean(title && text));

  const remember = useEffectEvent(() => {
    if (visible) setPopup(sequenceId);
  });
  useEffect(() => remember(), []);

  return (
    <InfoModal
      visible={visible}
      modalTitle={title ?? ''}
      modalText={text ?? ''}
      onCloseIconPress={() => setVisible(false)}
    />
  );
}
