/** Pictures by the names of their files. */
export type Gallery = Record<string, () => string>;

export const DUSK = ['#1d1b45', '#6b3f7c 55%', '#f08f6a'];
export const NIGHT = ['#050818', '#16264f 60%', '#3a3f6b'];
export const MORNING = ['#8fb8d4', '#f6dcb0'];
