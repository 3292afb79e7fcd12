/*
 * Builds the same set of form styles for two theme sections. Where a section has no page
 * background or button height, the app's shared styles fill in.
 */
import { baseStyles } from '@/theme/baseStyles';
import { styleModule } from '@/theme/styleModule';
import { styles } from '@/theme/styles';

/**
 * The ?? fallbacks apply to null and undefined alone, so a height of 0 from the theme stands.
 * baseStyles() and styles() are called inside the callback, so they are read when styleModule runs
 * it. The placeholder entry exists for its colour, which the form passes on as a prop.
 */
const formStyles = (section: string) =>
  styleModule(section, theme => ({
    pageContainer: {
      flex: 1,
      backgroundColor: theme('BG_COLOR_PAGE_CONTAINER') ?? baseStyles().primaryBackground.backgroundColor,
    },
    pageTitle: { ...theme.text('PAGE_TITLE'), margin: theme('MARGIN_PAGE_TITLE') },
    description: {
      ...theme.text('PAGE_DESCRIPTION'),
      marginHorizontal: theme('MARGIN_PAGE_DESCRIPTION'),
      marginBottom: theme('MARGIN_PAGE_DESCRIPTION'),
    },
    textArea: {
      ...theme.text('TEXT_AREA'),
      flex: 1,
      textAlignVertical: 'top',
      borderColor: theme('BORDER_COLOR_TEXT_AREA'),
      borderWidth: theme('BORDER_WIDTH_TEXT_AREA'),
      paddingHorizontal: theme('PADDING_HORIZONTAL_TEXT_AREA'),
      paddingVertical: theme('PADDING_VERTICAL_TEXT_AREA'),
      marginHorizontal: theme('MARGIN_HORIZONTAL_TEXT_AREA'),
      marginBottom: theme('MARGIN_BOTTOM_TEXT_AREA'),
    },
    placeholder: { color: '#757575' },
    saveButton: { height: theme('HEIGHT_SAVE_BUTTON') ?? styles().feedBackSaveBtn.height },
  }));

/** The two pages look alike, but each has a section of its own in the theme. */
export const feedbackFormStyles = {
  FeedBackPage: formStyles('FeedBackPage'),
  OrderFeedBackPage: formStyles('OrderFeedBackPage'),
};
