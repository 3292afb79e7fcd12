import { mapOf, type MapOf } from '../maps/MapOf';

export enum RequestStatus {
  IDLE = 0,
  REQUEST = 1,
  SUCCESS = 2,
  FAILURE = 3,
}

export { RequestStatus as REQUEST_STATUS };

/** How a server request stands. A screen reacts when `status` goes from REQUEST to SUCCESS or FAILURE. */
export type RequestData<Data = unknown> = { status: RequestStatus; data: Data | null; error: unknown };

export const IRequestData: RequestData<never> = { data: null, error: null, status: RequestStatus.IDLE };

/** A record that holds nothing of the request before. */
export const requestAt = <Data = never>(
  status: RequestStatus,
  fields?: Partial<RequestData<Data>>,
): RequestData<Data> => ({ ...IRequestData, status, ...fields });

/** The first page of every paged list. */
export const INITIAL_PAGE = 0;
/** The share of a list's visible length, from its end, at which the list asks for its next page. */
export const FLAT_LIST_THRESHOLD = 0.1;

export const IRequestPaginatedData = {
  count: 0,
  error: null as unknown,
  id: null as string | null,
  items: [] as unknown[],
  listReseted: false,
  page: INITIAL_PAGE,
  pageCount: 1,
  pageSize: 10,
  start: 0,
  status: RequestStatus.IDLE,
  totalCount: 0,
};

/** The same record as the slices of the first generation keep it. */
export type RequestMap<Data = unknown> = MapOf<RequestData<Data>>;
export const requestMap = <Data = unknown>(): RequestMap<Data> =>
  mapOf<RequestData<Data>>({ ...IRequestData });

export const isIdle = (status: RequestStatus) => status === RequestStatus.IDLE;
export const isLoading = (status: RequestStatus) => status === RequestStatus.REQUEST;
export const isSuccess = (status: RequestStatus) => status === RequestStatus.SUCCESS;
export const isError = (status: RequestStatus) => status === RequestStatus.FAILURE;

/** The status of a request that a slice keeps as three flags. */
export function statusOfFlags(request: unknown, success: unknown, failure: unknown) {
  if (request) return RequestStatus.REQUEST;
  if (success) return RequestStatus.SUCCESS;
  return failure ? RequestStatus.FAILURE : RequestStatus.IDLE;
}

export const requestSuccess = (before: RequestStatus, now: RequestStatus) =>
  isLoading(before) && isSuccess(now);
export const requestFailed = (before: RequestStatus, now: RequestStatus) => isLoading(before) && isError(now);

export const getNextPage = (page: number) => page + 1;
export const nextPageIsValid = (page: number, pageCount: number) => getNextPage(page) < pageCount;
