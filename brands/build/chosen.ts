// With `BRAND` set, the bundler takes that brand's record in place of this file (metro.config.js), so that a build
// holds no other brand. Import it as '@brands/build/chosen'.
export { brandBuild } from './records/Zef';
