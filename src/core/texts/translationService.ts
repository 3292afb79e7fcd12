/** Where the translation documents come from, and the project whose texts all brands share. */
export const translationService = {
  url: 'https://api.locize.app',
  sharedProject: '00000000-0000-4000-8000-000000000002',
};
