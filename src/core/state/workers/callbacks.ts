/** What the sender of a request wants to be told. */
export type Callbacks<Reply = unknown> = {
  onSuccess?: (reply: Reply) => unknown;
  onFailure?: (error?: unknown) => unknown;
};

/** A trigger's `meta`, where `requestWorker` looks for them. */
export const metaOf = <Reply>(callbacks?: Callbacks<Reply> | null) => ({
  onSuccess: callbacks?.onSuccess,
  onFailure: callbacks?.onFailure,
});
