import type { ScreenProps } from '@/core/navigation/Navigator';
import { stylize } from './mainPageStyles';
import { AppToolbar } from '@/ui/toolbar/AppToolbar';

/** The bar of an event's or a venue's page: it lies over the picture. */
export function PageNavBar(page: ScreenProps) {
  return <AppToolbar {...page} mainPage style={stylize('navBar')} />;
}
