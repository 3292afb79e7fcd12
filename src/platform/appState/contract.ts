export type AppStateName = 'active' | 'background' | 'inactive';

/** Whether the guest has the app in front. */
export interface AppState {
  get(): AppStateName;
  /** Gives back the function that ends the subscription. */
  onChange(listener: (state: AppStateName) => void): () => void;
}
