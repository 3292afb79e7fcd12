/*
 * Passes its children through and uses neither `covered` nor `onEscape`.
 */
import type { CoverablePageProps } from './contract';

export const CoverablePage = ({ children }: CoverablePageProps) => children;
