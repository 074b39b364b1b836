import { CapacitorCookies, registerPlugin } from "@capacitor/core";

type Listener = (report: never) => void;
type Method = <Result>(argument?: object | string, listener?: Listener) => Promise<Result>;
type Plugin = Record<string, Method>;

const plugins = new Map<string, Plugin>();

const findPlugin = (name: string): Plugin => {
  const plugin = plugins.get(name) ?? registerPlugin<Plugin>(name);
  plugins.set(name, plugin);
  return plugin;
};

/** Calls a method of one of the platform's plugins, as newer phone apps carry them. */
export const callStandardPlugin = <Result>(
  plugin: string,
  method: string,
  argument?: object | string,
  listener?: Listener,
): Promise<Result> => findPlugin(plugin)[method](argument, listener);

export const clearAllCookies = (): Promise<void> => CapacitorCookies.clearAllCookies();
