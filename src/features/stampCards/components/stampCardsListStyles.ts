import { baseText } from '@/theme/baseStyles';
import { styleModule } from '@/theme/styleModule';

export const { stylize, stylizeConst } = styleModule('StampCardsList', theme => ({
  page: { flex: 1, backgroundColor: theme('COLOR_PAGE_BACKGROUND') },
  content: { flex: 1, padding: theme('PADDING_STAMP_CARD_LIST_ITEM'), justifyContent: 'space-between' },
  count: { ...baseText(theme, 'STAMP_CARD_LIST_ITEM_COUNT'), textAlign: 'right' },
  name: baseText(theme, 'STAMP_CARD_LIST_ITEM_NAME'),
  description: baseText(theme, 'STAMP_CARD_LIST_ITEM_DESCRIPTION'),
  bottomLoader: { height: 100 },
}));

export const rowHeight = () => stylizeConst<number>('HEIGHT_STAMP_CARD_LIST_ITEM') ?? 240;
