type Listener = (report: never) => void;

/** What the phone app puts on the page before any script runs. Older apps lack parts of it. */
export interface InjectedBridge {
  getPlatform?(): string;
  platform?: string;
  isPluginAvailable?(plugin: string): boolean;
  /** The generic calls, by the names of plugin and method. */
  nativePromise?<Result>(plugin: string, method: string, options?: object): Promise<Result>;
  nativeCallback?<Result>(
    plugin: string,
    method: string,
    options: object | undefined,
    listener: Listener,
  ): Result;
  /** The plugins that the oldest apps register. */
  Plugins?: Record<string, Record<string, (() => unknown) | undefined> | undefined>;
}

declare global {
  interface Window {
    Capacitor?: InjectedBridge;
  }
}

/** The bridge of the phone app around this page; in a browser there is none. */
export const injectedBridge = (): InjectedBridge | undefined => window.Capacitor;
