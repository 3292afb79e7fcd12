/** Where the translation documents come from, and the two projects that all brands share. */
export const translationService = {
  url: 'https://api.locize.app',
  commonProject: '6f0b1f4e-3d52-4c8a-9a57-1f2c7f5b8e01',
  sharedProject: '6f0b1f4e-3d52-4c8a-9a57-1f2c7f5b8e02',
};
