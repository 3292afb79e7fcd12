import { baseStyles } from '@/theme/baseStyles';
import { responsive } from '@/theme/responsive';
import { styleModule, type Style } from '@/theme/styleModule';

export const { stylize, stylizeConst } = styleModule('MemberCardPage', theme => {
  const block: Style = { position: 'absolute', left: '8%', right: '8%' };
  const white: Style = { ...baseStyles().text, color: 'white', textAlign: 'center' };
  return {
    page: baseStyles().fullSize,
    memberAnimationContainer: { flex: 1, marginTop: theme('MARGIN_ANIMATION') },
    front: { flex: 1, justifyContent: 'center' },
    back: { flex: 1, justifyContent: 'center', borderRadius: 5, overflow: 'hidden' },
    picture: { borderRadius: theme('BORDER_RADIUS_IMAGE') },
    block,
    name: { ...baseStyles().textPageTitle, ...block, textAlign: 'center' },
    date: { ...white, fontSize: responsive._responsiveFontSize(180) },
    backText: { ...baseStyles().textPageDescription, ...white, padding: 30 },
  };
});
