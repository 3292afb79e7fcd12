export interface ToastOptions {
  /** Default: 'SHORT'. */
  length?: 'SHORT' | 'LONG';
  /** Default: 'BOTTOM'. */
  position?: 'TOP' | 'CENTER' | 'BOTTOM';
}

/** A short message that goes away by itself and is seen above open windows too. */
export interface Toast {
  show(text: string, options?: ToastOptions): void;
}
