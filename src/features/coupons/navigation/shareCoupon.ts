/*
 * Offers a coupon's link for sharing and confirms with a toast if it was copied. An error is
 * logged and not passed on, so a caller has nothing to catch.
 */
import { Platform } from 'react-native';
import type { CouponRecord } from '@/api/records';
import { showToast } from '@/core/helpers/helpers';
import { texts } from '@/core/texts/texts';
import { logError } from '@/platform/logError';
import { share } from '@/platform/share/share';

export async function shareCoupon({ sharing }: CouponRecord) {
  if (!sharing) return;
  // An absent title becomes an empty one, which `filter(Boolean)` drops: the message is then the
  // link alone, without a leading comma.
  const { shareTitle = '', linkUrl } = sharing;
  // Only the sheet of iOS has a place of its own for the link.
  const message = Platform.OS === 'ios' ? shareTitle : [shareTitle, linkUrl].filter(Boolean).join(', ');
  try {
    const result = await share(
      { message, url: linkUrl, title: shareTitle },
      { dialogTitle: shareTitle, excludedActivityTypes: ['com.apple.UIKit.activity.PostToTwitter'] },
    );
    if (result === 'copied') showToast(texts.copiedToClippboard);
  } catch (error) {
    logError('Sharing a coupon', error);
  }
}
