export interface Connection {
  isConnected: boolean;
  type: 'wifi' | 'cellular' | 'none' | 'unknown';
}

export interface Connectivity {
  get(): Promise<Connection>;
  /** Reports the present connection once and then every change; gives back the function that ends it. */
  onChange(listener: (connection: Connection) => void): () => void;
}
