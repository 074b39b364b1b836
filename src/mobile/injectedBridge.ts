type NativeCall = <Result>(plugin: string, method: string, options?: object) => Promise<Result>;

/** What the phone app puts on the page before any script runs. Older apps lack parts of it. */
export interface InjectedBridge {
  getPlatform?(): string;
  platform?: string;
  isPluginAvailable?(plugin: string): boolean;
  /** The generic calls: by the names of plugin and method. */
  nativePromise?: NativeCall;
  nativeCallback?<Report>(
    plugin: string,
    method: string,
    options: object,
    callback: (report: Report) => void,
  ): string | Promise<string>;
  Plugins?: Record<string, Record<string, () => unknown> | undefined>;
}

declare global {
  interface Window {
    Capacitor?: InjectedBridge;
  }
}

/** The bridge of the phone app around this page; in a browser there is none. */
export const injectedBridge = (): InjectedBridge | undefined => window.Capacitor;
