/** Keeps any value that the browser can copy, beyond the page's life. */
export interface KeyValueStore {
  getItem<Value>(key: string): Promise<Value | null>;
  setItem<Value>(key: string, value: Value): Promise<Value>;
  removeItem(key: string): Promise<void>;
  clear(): Promise<void>;
}
