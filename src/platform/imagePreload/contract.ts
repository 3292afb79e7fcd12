/** The picture cache that the app's images are drawn from. */
export interface ImagePreload {
  /** The addresses that the cache already holds, of those given. */
  queryCache(urls: readonly string[]): Promise<string[]>;
  /** Loads a picture into the cache; rejects when it can't be had. */
  prefetch(url: string): Promise<void>;
}
