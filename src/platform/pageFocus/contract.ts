import type { Ref } from 'react';
import type { View } from 'react-native';

/** Where the keys and the screen reader of a browser are. Phones see to that themselves. */
export interface PageFocus {
  /** Gives the focus back to where it was, or to the page in front when that place is gone. */
  returnFocus(place?: HTMLElement | null): void;
  /** A window that has come in takes the focus, unless something in it has it. */
  enterWindow(area: View): void;
  /**
   * A new page takes the focus and so tells its name, by default its heading. Once it is in front again, the focus is back
   * where it was left.
   */
  usePageFocus(isCovered: boolean, name?: string): Ref<View>;
}
