import { useEffect, useReducer } from 'react';
import { logError } from '@/platform/logError';
import { isIconLib } from '../IconLibs';
import { iconFonts } from './iconFonts';

/** The font of an icon set for one of its glyphs; nothing while it loads, or when there is no such set. */
export function useIconFont(lib: string | undefined, glyph: string) {
  const [, redraw] = useReducer((count: number) => count + 1, 0);
  const font = isIconLib(lib) ? iconFonts.ready(lib, glyph) : undefined;

  useEffect(() => {
    if (font || !isIconLib(lib)) return;
    let shown = true;
    iconFonts.load(lib, glyph).then(
      () => shown && redraw(),
      error => logError(`Icons of ${lib}`, error),
    );
    return () => {
      shown = false;
    };
  }, [font, lib, glyph]);

  return font;
}
