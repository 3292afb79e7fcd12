import { baseStyles } from '@/theme/baseStyles';
import { mainValue } from '@/theme/mainValue';
import { styleModule, type Style } from '@/theme/styleModule';

/** Few brands have this section: the others get their base styles. */
export const { stylize, stylizeConst } = styleModule('MarketingMessage', theme => {
  const base = baseStyles();
  const space = mainValue<number>('MARGIN_BASIC');
  const paper = base.primaryBackground.backgroundColor;

  const pageText = (name: string, usual: Style): Style => ({
    ...theme.textOver(usual, name),
    margin: theme<number>(`MARGIN_${name}`) ?? space,
  });
  const padding = theme<number>('MESSAGE_ITEM_PADDING') ?? space;

  return {
    fill: base.fullSize,
    list: { flex: 1, backgroundColor: theme<string>('BG_COLOR_MESSAGES_LIST') ?? paper },
    row: {
      flexDirection: 'row',
      backgroundColor: paper,
      borderTopWidth: theme<number>('MESSAGE_ITEM_BORDER_WIDTH') ?? 1,
      borderTopColor: theme<string>('MESSAGE_ITEM_BORDER_COLOR') ?? mainValue('COLOR_SEPARATION'),
    },
    rowIcon: { alignSelf: 'center', marginLeft: padding },
    rowTexts: { flex: 1, padding },
    rowTitle: { ...base.textListItemTitle, fontSize: 18 },
    rowText: base.textListItemText,
    rowTimes: {
      alignItems: 'flex-end',
      paddingHorizontal: padding,
      marginBottom: theme('TIME_CONTAINER_MARGIN_VERTICAL'),
      paddingTop: theme('TIME_CONTAINER_PADDING_TOP'),
    },

    page: { flex: 1, backgroundColor: theme<string>('BG_COLOR_PAGE_CONTAINER') ?? paper },
    pageContent: { paddingBottom: space },
    title: pageText('PAGE_TITLE', base.textPageTitle),
    date: { ...pageText('PAGE_DATE', base.textPageDescription), marginTop: 0 },
    description: { ...pageText('PAGE_DESCRIPTION', base.textPageContent), marginVertical: 0 },
  };
});
