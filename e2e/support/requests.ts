import type { LoggedRequest } from '../../demo/state/Demo';
import type { Control } from './guest';

/** What the server was asked at a path, which may have `{id}` in it. */
export const requests = (control: Control, path: string) =>
  control<LoggedRequest[]>('GET', `/requests?path=${path}`);
