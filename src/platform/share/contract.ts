export interface ShareContent {
  message: string;
  url?: string;
  title?: string;
}

export interface ShareOptions {
  dialogTitle?: string;
  excludedActivityTypes?: string[];
}

/** `copied`: this device has no share sheet, so the text is on the clipboard: tell the guest. */
export type ShareResult = 'shared' | 'dismissed' | 'copied';

/** Opens the share sheet. */
export type Share = (content: ShareContent, options?: ShareOptions) => Promise<ShareResult>;
