import type { ScreenProps } from '@/core/navigation/Navigator';
import { AppToolbar } from '@/ui/toolbar/AppToolbar';
import { stylize } from './mainPageStyles';

/** The bar of an event's or a venue's page: it lies over the picture. */
export function PageNavBar(page: ScreenProps) {
  return <AppToolbar {...page} mainPage style={stylize('navBar')} />;
}
