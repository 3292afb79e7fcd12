/** What a page of ours says to the app: a type and its parameters, joined by "/". */
export class WebViewMessage {
  static readonly TYPES = {
    DEFINE_WEB_VIEW_HEIGHT: 'DEFINE_WEB_VIEW_HEIGHT',
    ADD_TO_CART: 'ADD_TO_CART',
    SCROLL_TO_TOP: 'SCROLL_TO_TOP',
  } as const;

  /** For the console of whoever writes the page. */
  static readonly ERRORS = {
    noType: 'Message action must have type flag, and it must be a string',
    noActionForMessage: "We don't find any action for current message",
  } as const;

  readonly type: string | undefined;
  readonly params: string[];

  constructor(text: string) {
    const [type, ...params] = text.split('/');
    if (!type) console.warn(WebViewMessage.ERRORS.noType);
    this.type = type || undefined;
    this.params = params;
  }
}

/**
 * Runs in the page: tells its height once, as soon as the page has its way to the app and is laid out. A browser may
 * put that off for a frame that has loaded, and all its measures are 0 until then.
 */
export const injectedScript = `(function tellHeight() {
  if (window.postMessage.length !== 1 || !document.body.offsetWidth) return setTimeout(tellHeight, 200);
  window.postMessage('${WebViewMessage.TYPES.DEFINE_WEB_VIEW_HEIGHT}/' + document.body.scrollHeight);
})();`;
