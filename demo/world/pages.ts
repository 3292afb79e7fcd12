/** The web pages that the app opens, by their path. */
export const pages: Readonly<Record<string, string>> = {
  '/ehdot': '<!doctype html><title>Käyttöehdot</title>',
};
