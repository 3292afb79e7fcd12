import { Platform } from 'react-native';
import { texts } from '@/core/texts/texts';
import { logError } from '@/platform/logError';
import { share } from '@/platform/share/share';
import { toast } from '@/platform/toast/toast';

/** Offers a title and its address to the phone's other apps. */
export async function shareLink({ shareTitle = '', linkUrl }: { shareTitle?: string; linkUrl?: string }) {
  // Only iOS adds the address to the message by itself.
  const isWhole = Platform.OS === 'ios' || linkUrl === undefined;
  const message = isWhole ? shareTitle : `${shareTitle}, ${linkUrl}`;
  try {
    const result = await share(
      { message, url: linkUrl, title: shareTitle },
      { dialogTitle: shareTitle, excludedActivityTypes: ['com.apple.UIKit.activity.PostToTwitter'] },
    );
    if (result === 'copied') toast.show(texts.copiedToClippboard);
  } catch (error) {
    logError('Sharing', error);
    toast.show(texts.genericAppError);
  }
}
