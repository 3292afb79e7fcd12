import { baseStyles } from '@/theme/baseStyles';
import { styleModule } from '@/theme/styleModule';

/** Brands keep the values of this window with those of the event page. */
export const { stylize } = styleModule('MainPage', theme => {
  const base = baseStyles();

  return {
    modalBgArea: {
      ...base.fullSize,
      alignItems: 'center',
      justifyContent: 'center',
      backgroundColor: 'rgba(0, 0, 0, 0.5)',
    },
    modalContainer: {
      ...base.primaryBackground,
      marginHorizontal: theme('MARGIN_HORIZONTAL_MODAL_CONTAINER'),
    },
    modalContent: {
      ...base.primaryBackground,
      alignItems: 'center',
      padding: theme('PADDING_MODAL_CONTAINER'),
    },
  };
});
