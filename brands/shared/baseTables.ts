import type { ThemeTable } from '@/theme/themeTable';
import { genericTheme } from '@brands/generic/theme/theme';
import { tavleroTheme } from '@brands/tavlero/theme/theme';
import { cardPages } from './cardPages';
import { extraSections } from './extraSections';

/** The tables of every build: `Generic` shows where a brand has no value, and sizes are computed from `Tavlero`. */
export const baseTables: Record<'Generic' | 'Tavlero', ThemeTable> = {
  Generic: { ...genericTheme, ...extraSections, ...cardPages },
  Tavlero: tavleroTheme,
};
