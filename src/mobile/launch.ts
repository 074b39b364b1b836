import { callPlugin } from "./callPlugin";

export const hideSplashScreen = () => callPlugin<void>("SplashScreen", "hide");

/** Tells of each link, from a mail or another app, that opens this one. */
export const onAppUrlOpen = async (listener: (url: string) => void): Promise<void> => {
  const { callStandardPlugin } = await import("./standardPlugins");
  await callStandardPlugin("App", "addListener", "appUrlOpen", ({ url }: { url: string }) =>
    listener(url),
  );
};
