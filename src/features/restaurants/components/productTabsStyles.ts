/*
 * Gives the rows of delivery types and shops their styles, and exports the colours that are needed
 * outside a style, such as for an icon or a pressed tab.
 */
import { constants } from '@/core/helpers/constants';
import { baseStyles } from '@/theme/baseStyles';
import { styleModule } from '@/theme/styleModule';

/** The tabs of restaurants and merchandise look the same in every brand. */
export const tabColors = { pressed: '#d30089', current: '#FE0086', other: '#fff' };

/**
 * The `selected…` and `current…` entries hold just what differs: components list them after the
 * basic entry, whose other values stay in force.
 */
export const { stylize } = styleModule('ProductsPage', () => {
  const { fullSize, text } = baseStyles();
  return {
    belowToolbar: { ...fullSize, overflow: 'hidden' },
    tabBlock: { top: 0 },
    firstDelivery: { borderTopLeftRadius: 5, borderBottomLeftRadius: 5 },
    laterDelivery: { borderTopRightRadius: 5, borderBottomRightRadius: 5 },
    selectedDelivery: { backgroundColor: '#fff' },
    deliveryText: { ...text, color: '#cccccc' },
    selectedDeliveryText: { color: constants.buttonBg },
    // Browsers know no `hitSlop`.
    infoButton: { padding: 4, marginVertical: -4, marginRight: -4 },
    categoryText: text,
    currentCategoryText: { color: tabColors.current },
  };
});
