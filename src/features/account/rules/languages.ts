import { config } from '@/core/config/config';

/** Each by its own name. */
export const LANGUAGES = [
  { label: 'Suomi', value: 'fi' },
  { label: 'English', value: 'en' },
  { label: 'Deutsch', value: 'de' },
];

export type Language = (typeof LANGUAGES)[number];

export const offeredLanguages = () => LANGUAGES.filter(({ value }) => config.languagesStack.includes(value));

export const languageLabel = (code: string) => LANGUAGES.find(({ value }) => value === code)?.label ?? '';
