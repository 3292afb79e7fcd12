/** Makes a font file serve under a family's name. `file` is what `require` gives for it. */
export type LoadFace = (family: string, file: number | string) => Promise<void>;
