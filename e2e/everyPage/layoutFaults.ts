// These run in the browser, so each stands by itself.

/** Whether the page in front shows anything besides its bars: words, a named picture, a web page, the camera. */
export function hasContent() {
  const page = [...document.querySelectorAll('[data-testid=page]')].findLast(box => box.checkVisibility());
  return [...(page?.querySelectorAll('*') ?? [])].some(element => {
    const { width, height, top, left, right } = element.getBoundingClientRect();
    const inSight = width > 0 && height > 0 && top < innerHeight && left < innerWidth && right > 0;
    if (!inSight || element.closest('[data-testid=appBar]')) return false;
    return (
      element.checkVisibility({ opacityProperty: true, visibilityProperty: true }) &&
      (element.matches('iframe, video, canvas, [aria-label], img[alt]:not([alt=""])') ||
        [...element.childNodes].some(node => node instanceof Text && /[\p{L}\d]/u.test(node.data)))
    );
  });
}

/**
 * What is wider than the screen. A list cuts that off instead of scrolling to it, so words and controls that cross
 * an edge count too. Rows and pagers that are made to be dragged sideways don't.
 */
export function tooWide() {
  const isSidewaysRow = (box: Element) => {
    const { overflowX, overflowY } = getComputedStyle(box);
    return /auto|scroll/.test(overflowX) && overflowY === 'hidden';
  };
  const inSidewaysRow = (box: Element | null): boolean =>
    !!box && (isSidewaysRow(box) || inSidewaysRow(box.parentElement));
  const edgesCrossed = (element: Element) => {
    const { left, right } = element.getBoundingClientRect();
    return [0, innerWidth].filter(edge => left < edge - 1 && right > edge + 1).length;
  };

  const found = document.documentElement.scrollWidth > innerWidth ? ['the window'] : [];
  for (const element of document.body.querySelectorAll('*')) {
    if (!element.checkVisibility({ opacityProperty: true, visibilityProperty: true })) continue;
    const { overflowX } = getComputedStyle(element);
    const scrolls =
      /auto|scroll/.test(overflowX) &&
      !isSidewaysRow(element) &&
      element.scrollWidth > element.clientWidth + 1;
    const hasWords = [...element.childNodes].some(
      node => node instanceof Text && /[\p{L}\d]/u.test(node.data),
    );
    const isControl = element.matches('input, textarea, select, iframe, [role=button], [role=link]');
    // A tilted band is a button that reaches past both edges on purpose.
    const isCut = hasWords ? edgesCrossed(element) > 0 : isControl && edgesCrossed(element) === 1;
    if (scrolls || (isCut && !inSidewaysRow(element)))
      found.push(element.getAttribute('aria-label') ?? element.textContent.slice(0, 40));
  }
  return found;
}

/** The first button of these names that a finger would hit. */
export function reachableButton(names: string[]) {
  const buttons = [...document.querySelectorAll('[role=button]:not([aria-disabled=true])')];
  return names
    .flatMap(name => buttons.filter(button => (button.ariaLabel ?? button.textContent) === name))
    .find(button => {
      const { x, y, width, height } = button.getBoundingClientRect();
      return button.contains(document.elementFromPoint(x + width / 2, y + height / 2));
    });
}
