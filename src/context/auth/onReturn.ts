/**
 * Calls back whenever the user comes back to the page from another tab, window or program. Returns the
 * function that ends it.
 */
export const onReturn = (callback: () => void): (() => void) => {
  let isAway = false;
  const leave = () => {
    isAway = true;
  };
  /** Browsers tell of one return by two events. */
  const comeBack = () => {
    if (!isAway) return;
    isAway = false;
    callback();
  };
  const follow = () => (document.hidden ? leave() : comeBack());
  document.addEventListener("visibilitychange", follow);
  window.addEventListener("blur", leave);
  window.addEventListener("focus", comeBack);
  return () => {
    document.removeEventListener("visibilitychange", follow);
    window.removeEventListener("blur", leave);
    window.removeEventListener("focus", comeBack);
  };
};
