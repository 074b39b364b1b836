export interface RequestSettings {
  /** A path below the API version, as "/api/bins". */
  url: string;
  /** The method, "GET" when absent. */
  type?: string;
  /** The query of a GET, else the body: a record is form-encoded unless `contentType` is JSON. */
  data?: string | object;
  contentType?: string;
  headers?: Record<string, string>;
  /** Ends the sending when the user gives up. */
  signal?: AbortSignal;
  /** The address is used as it is. */
  noVersion?: boolean;
}
