export type DatabaseValue =
  string | number | boolean | null | DatabaseValue[] | { [key: string]: DatabaseValue | undefined };

/**
 * A tree of plain data that several devices of a guest share. Paths are names joined by "/". A node
 * without a value reads as null, and empty values (null, [], {}) are not kept. Nor are lists: a node comes back as
 * one when its keys are whole numbers that fill at least half of it, whatever it was written as.
 *
 * Without a connection, reads and writes wait and listeners are silent.
 */
export interface RealtimeDatabase {
  /**
   * Replaces all that the node holds. A value whose answer was lost gives way to what another device has written since, if
   * this one listens to the node.
   */
  write(path: string, value: DatabaseValue): Promise<void>;
  read(path: string): Promise<DatabaseValue>;
  /** Gives the node's value at once and after every change; gives back the function that ends it. */
  listen(path: string, listener: (value: DatabaseValue) => void): () => void;
  /** Removes what lies on this device. A database on a server keeps nothing here, and loses nothing. */
  leaveDevice(): Promise<void>;
}
