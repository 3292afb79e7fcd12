import { BASE_PATH, BaseAPI, type Configuration } from '../base';
import { operations, type Operations } from '../operations';
import { buildRequest, type RequestRecord } from './buildRequest';
import { defaultHttpClient, type HttpAnswer, type HttpClient, type RequestOptions } from './httpClient';
import { mapTable } from './mapTable';
import type { ArgumentsOf, Operation } from './Operation';

type SendingStep = (httpClient?: HttpClient, basePath?: string) => Promise<HttpAnswer>;

type Calls<Rows, Result> = {
  [Name in keyof Rows]: (...args: [...ArgumentsOf<Rows[Name]>, options?: RequestOptions]) => Promise<Result>;
};

/** Four ways to call the operations of a group, each built on the one before it. */
type Layers<Rows> = {
  Requests: (configuration?: Configuration) => Calls<Rows, RequestRecord>;
  Fp: (configuration?: Configuration) => Calls<Rows, SendingStep>;
  /** Sends to its own `basePath`, never to that of the configuration. */
  Factory: (
    configuration?: Configuration,
    basePath?: string,
    httpClient?: HttpClient,
  ) => Calls<Rows, HttpAnswer>;
  Api: new (...args: ConstructorParameters<typeof BaseAPI>) => BaseAPI & Calls<Rows, HttpAnswer>;
};

async function prepare(...call: Parameters<typeof buildRequest>): Promise<SendingStep> {
  const { url, options } = await buildRequest(...call);
  return (httpClient = defaultHttpClient, basePath = BASE_PATH) =>
    httpClient({ ...options, url: basePath + url });
}

function classOf(rows: Record<string, Operation>, group: string) {
  class Api extends BaseAPI {}
  for (const [name, row] of Object.entries(rows)) {
    async function method(this: BaseAPI, ...args: unknown[]) {
      return (await prepare(name, row, args, this.configuration))(this.httpClient, this.basePath);
    }
    Object.defineProperty(Api.prototype, name, { value: method, writable: true, configurable: true });
  }
  const value = `Enduser${group.charAt(0).toUpperCase()}${group.slice(1)}Api`;
  return Object.defineProperty(Api, 'name', { value });
}

function layersOf(rows: Record<string, Operation>, group: string) {
  const calls = (run: (name: string, row: Operation, args: unknown[]) => Promise<unknown>) =>
    mapTable(
      rows,
      (row, name) =>
        (...args: unknown[]) =>
          run(name, row, args),
    );

  return {
    Requests: (configuration?: Configuration) => calls((...call) => buildRequest(...call, configuration)),
    Fp: (configuration?: Configuration) => calls((...call) => prepare(...call, configuration)),
    Factory: (configuration?: Configuration, basePath?: string, httpClient?: HttpClient) =>
      calls(async (...call) => (await prepare(...call, configuration))(httpClient, basePath)),
    Api: classOf(rows, group),
  };
}

export const layers: { [Group in keyof Operations]: Layers<Operations[Group]> } = mapTable(
  operations,
  layersOf,
);
