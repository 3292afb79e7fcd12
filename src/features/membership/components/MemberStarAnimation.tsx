import { BackgroundAnimation } from '@/ui/turntable/BackgroundAnimation';
import goldStars from '@assets/animations/goldStars.json';
import mintStars from '@assets/animations/mintStars.json';

export function MemberStarAnimation({ level }: { level?: number }) {
  const source = level === 30 ? mintStars : goldStars;
  return <BackgroundAnimation section="MemberCardPage" scaleKey="SCALE_BG_LOTTIE_STAR" source={source} />;
}
