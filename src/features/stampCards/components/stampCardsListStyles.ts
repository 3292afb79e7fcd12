/*
 * Theme styles for the list of stamp cards, along with the one height that its rows share.
 */
import { styleModule } from '@/theme/styleModule';

export const { stylize, stylizeConst } = styleModule('StampCardsList', theme => ({
  page: { flex: 1, backgroundColor: theme('COLOR_PAGE_BACKGROUND') },
  content: { flex: 1, padding: theme('PADDING_STAMP_CARD_LIST_ITEM'), justifyContent: 'space-between' },
  count: { ...theme.text('STAMP_CARD_LIST_ITEM_COUNT'), textAlign: 'right' },
  name: theme.text('STAMP_CARD_LIST_ITEM_NAME'),
  description: theme.text('STAMP_CARD_LIST_ITEM_DESCRIPTION'),
  bottomLoader: { height: 100 },
}));

/**
 * Both the row and the list's getItemLayout call this, so they can't disagree. 240 stands in only
 * when the theme has no value.
 */
export const rowHeight = () => stylizeConst<number>('HEIGHT_STAMP_CARD_LIST_ITEM') ?? 240;
