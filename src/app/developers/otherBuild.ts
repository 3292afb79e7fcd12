import type { TextContent } from '@/core/texts/texts';
import { brandBuilds } from '@brands/build/brandBuilds';
import type { Build } from '@brands/build/config';
import { de } from '@texts/de';
import { en } from '@texts/en';
import { fi } from '@texts/fi';

const allTexts: TextContent = { fi, en, de };

/** The build of any brand in any languages. A script of its own, which an ordinary start never fetches. */
export function otherBuild(brand: string, languages: string[]): Build {
  const record = Object.values(brandBuilds).find(build => build.brand === brand);
  if (!record) throw new Error(`There is no brand "${brand}".`);
  return { ...record, texts: Object.fromEntries(languages.map(code => [code, allTexts[code] ?? {}])) };
}
