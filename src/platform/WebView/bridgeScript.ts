/**
 * Gives a page `window.postMessage(text)` as its way to the app. It declares one parameter, by which pages
 * know it; a call with more of them is the browser's own and stays that. `send` is code that takes the text.
 */
export const bridgeScript = (send: string) => `(function () {
  var browsers = window.postMessage;
  window.postMessage = function postMessage(message) {
    if (arguments.length > 1) return browsers.apply(window, arguments);
    ${send}(String(message));
  };
})();`;
