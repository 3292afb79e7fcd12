import { styleModule } from '@/theme/styleModule';

/** The look behind all pages. */
export const mainStyles = styleModule('MAIN', () => ({ navigator: { flex: 1 } }));
