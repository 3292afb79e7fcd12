import type { World } from './World';

/** The web page at a path ("/ehdot"), as HTML; null when there is none. */
export function pageAt(path: string, _world: World): string | null {
  return path === '/ehdot' ? '<!doctype html><title>Käyttöehdot</title>' : null;
}
