import { baseStyles } from '@/theme/baseStyles';
import { styleModule } from '@/theme/styleModule';

export const { stylize, stylizeConst } = styleModule('MAIN', theme => {
  const base = baseStyles();
  const marginHorizontal = theme<number>('MARGIN_BASIC');
  return {
    discountAccountTitle: { ...base.textPageTitle, marginVertical: 16, marginHorizontal },
    discountAccountDescription: { ...base.textPageDescription, marginHorizontal },
    discountAccountItem: { borderTopWidth: 1, borderTopColor: theme('COLOR_SEPARATION'), marginHorizontal },
    onlyBalance: { marginTop: 30, marginBottom: 46 },
    balance: {
      ...base.textPageDescription,
      alignSelf: 'center',
      width: '90%',
      padding: 12,
      fontSize: 45,
      textAlign: 'center',
    },
  };
});
