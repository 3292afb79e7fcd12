import { defaultHttpClient, type HttpClient, type RequestOptions } from './machine/httpClient';

/** No such host can exist: signed requests without a server address lead nowhere. */
export const BASE_PATH = 'https://api.invalid';

export const COLLECTION_FORMATS = { csv: ',', ssv: ' ', tsv: '\t', pipes: '|' } as const;

export type Configuration = { basePath?: string; baseOptions?: RequestOptions };

export class BaseAPI {
  readonly configuration?: Configuration;
  readonly basePath: string;
  readonly httpClient: HttpClient;

  constructor(configuration?: Configuration, basePath = BASE_PATH, httpClient = defaultHttpClient) {
    if (configuration) this.configuration = configuration;
    this.basePath = configuration?.basePath || basePath;
    this.httpClient = httpClient;
  }
}

export class RequiredError extends Error {
  override readonly name = 'RequiredError';
  readonly field: string;

  constructor(field: string, operation: string) {
    super(`Required parameter ${field} was null or undefined when calling ${operation}.`);
    this.field = field;
  }
}
