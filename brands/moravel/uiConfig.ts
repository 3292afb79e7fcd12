/*
 * Takes Tavlero's UI settings and changes only the start page's id.
 */
import type { UiConfig } from '@/core/config/UiConfig';
import { tavleroUiConfig } from '../tavlero/uiConfig';

export const moravelUiConfig: UiConfig = {
  ...tavleroUiConfig,
  StartPage: { ...tavleroUiConfig.StartPage, id: 'MoravelStartPage' },
};
