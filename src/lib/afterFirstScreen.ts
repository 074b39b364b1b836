let idle: Promise<void> | undefined;

const waitForIdle = () =>
  new Promise<void>((resolve) => {
    const whenLoaded = () => {
      if ("requestIdleCallback" in window) requestIdleCallback(() => resolve(), { timeout: 3000 });
      else setTimeout(resolve, 500);
    };
    if (document.readyState === "complete") whenLoaded();
    else window.addEventListener("load", whenLoaded, { once: true });
  });

/** The moment for what users don't wait for: the page has loaded and has nothing else to do. */
export const afterFirstScreen = (): Promise<void> => {
  idle ??= waitForIdle();
  return idle;
};
