import { brandBuild as Generic } from './records/Generic';
import { brandBuild as Moravel } from './records/Moravel';
import { brandBuild as Tavlero } from './records/Tavlero';
import { brandBuild as Zef } from './records/Zef';

/** Every brand's record, for tests and the gallery. The app itself knows only the chosen one. */
export const brandBuilds = { Generic, Moravel, Tavlero, Zef };

export type Brand = keyof typeof brandBuilds;
