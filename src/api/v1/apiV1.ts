import { isRecord } from '@/core/helpers/isRecord';
import { getApiClientHeaders } from '@/core/requests/getHeaders';
import { inSession } from '@/core/session/sessionNumber';
import { showErrorDialog } from '@/core/state/outcomes/errorDialog';
import { call, put, read } from '@/core/state/workers/effects';
import type { BaseAPI } from './base';
import type { CartBodies } from './CartBodies';
import { getApiUrl } from './getApiUrl';
import { getError } from './getError';
import type { HttpAnswer } from './machine/httpClient';
import { layers } from './machine/layers';
import { mapTable } from './machine/mapTable';
import { argumentCount, type ArgumentsOf, type Operation } from './machine/Operation';
import { operations, type Operations } from './operations';

export type IApiV1Result = { success: boolean; payload?: unknown };

type Run = Generator<unknown, IApiV1Result>;
type Workers<Rows> = { [Name in keyof Rows]: (...args: ArgumentsOf<Rows[Name]>) => Run };
type CartWorkers = { [Name in keyof CartBodies]: (body: CartBodies[Name]) => Run };
type ApiV1 = {
  [Group in keyof Operations]: Group extends 'shoppingCart' ? CartWorkers : Workers<Operations[Group]>;
};

const workerOf = (Api: typeof BaseAPI, name: string, row: Operation) =>
  function* operationWorker(...args: unknown[]): Run {
    const state = yield* read(whole => whole);
    const api = new Api({ basePath: getApiUrl(state), baseOptions: { headers: getApiClientHeaders(state) } });
    // One argument more would be taken for options, which can replace the method and the signed headers.
    const own = args.slice(0, argumentCount(row));
    try {
      const { data } = yield* inSession<HttpAnswer>(
        call(() => Reflect.apply(Reflect.get(api, name), api, own)),
      );
      if (data === null) throw new Error(`The answer to ${name} is null`);
      return { success: true, payload: isRecord(data) ? data.payload : undefined };
    } catch (failure) {
      yield* put(showErrorDialog.action(getError(failure)));
      return { success: false };
    }
  };

const classes: Record<string, { Api: typeof BaseAPI }> = layers;

/**
 * A worker for each operation, by group and name. A failure is put on record and gives `success` false. After a sign-out
 * the answer is dropped, and the caller ends with it.
 *
 * Load this file with `import()`: the browser's first script does without it.
 *
 *   const { success, payload } = yield* apiV1.venues.getVenue1(id);
 */
export const apiV1: ApiV1 = mapTable(operations, (rows: Record<string, Operation>, group) =>
  mapTable(rows, (row, name) => workerOf(classes[group]!.Api, name, row)),
);
