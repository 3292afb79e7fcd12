import type { Answer } from './exchange';

/** An answer that counts as a failure, with the answer itself. */
export class HttpError extends Error {
  override name = 'HttpError';

  constructor(readonly response: Answer) {
    super(response.statusText);
  }
}
