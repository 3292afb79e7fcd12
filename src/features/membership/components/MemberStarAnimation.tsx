import { BackgroundAnimation } from '@/ui/turntable/BackgroundAnimation';
import goldStars from '@assets/animations/goldStars.json';
import mintStars from '@assets/animations/mintStars.json';
import { stylizeConst } from './memberCardStyles';

export function MemberStarAnimation({ level }: { level?: number }) {
  const source = level === 30 ? mintStars : goldStars;
  return <BackgroundAnimation stylizeConst={stylizeConst} scaleKey="SCALE_BG_LOTTIE_STAR" source={source} />;
}
