/**
 * The script for the terms page: it reports once, when the foot of the view has reached `share` of the page.
 * Terms that fit into the view never scroll, so it also looks at once, and when the view gets its size.
 */
export const readByScrollScript = (share?: number) => `(function () {
  function look() {
    var body = document.body || {}, root = document.documentElement;
    var height = Math.max(
      body.scrollHeight || 0, body.offsetHeight || 0, body.clientHeight || 0,
      root.scrollHeight, root.offsetHeight, root.clientHeight
    );
    var offset = window.scrollY || window.pageYOffset || (body.scrollTop || 0) + (root.scrollTop || 0);
    // Heights are rounded and offsets are not: the very end may lie a fraction short.
    if (!window.innerHeight || height * ${Number(share) || 1} > Math.ceil(window.innerHeight + offset)) return;
    window.onscroll = null;
    window.removeEventListener('resize', look);
    window.postMessage('{"isRead":true}');
  }
  window.onscroll = look;
  window.addEventListener('resize', look);
  look();
})();`;

export function isReadReport(message: string) {
  try {
    return Boolean(JSON.parse(message)?.isRead);
  } catch {
    return false;
  }
}
