import type { LoadFace } from './contract';

/**
 * Not by expo-font: it writes all faces into one style sheet, and Firefox begins that anew with each further face. Who
 * waited for an earlier one was told after 12 s.
 */
export const loadFace: LoadFace = async (family, file) => {
  const face = new FontFace(family, `url(${JSON.stringify(file)})`, { display: 'swap' });
  document.fonts.add(face);
  await face.load().catch((error: unknown) => {
    // The next try brings a face of its own.
    document.fonts.delete(face);
    throw error;
  });
};
