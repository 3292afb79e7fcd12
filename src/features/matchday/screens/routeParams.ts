import type { FeatureRecord, LineupPlayer } from '@/api/records';

declare module '@/core/navigation/RouteRecord' {
  interface RouteParams {
    OpeningGoalPreview: { selectedFeature: FeatureRecord; backgroundImage?: string };
    PlayersLineUp: { backgroundImage?: string };
    PlayersSlider: {
      page: number;
      selectPlayer: ((player: LineupPlayer) => void) | null;
      backgroundImage?: string;
    };
  }
}
