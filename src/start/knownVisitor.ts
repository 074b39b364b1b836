import { askAhead } from "@/lib/ajax/askAhead";
import { isNative } from "@/mobile/isNative";

/** The build reads it too, to fetch the program at once (scripts/scriptLoading.ts). */
const storageKey = "wasSignedIn";

/** Signing out clears the storage. Some browsers refuse it altogether. */
const attempt = <Result>(access: () => Result) => {
  try {
    return access();
  } catch {
    return undefined;
  }
};

/** Lets the next visit start with the program, without asking first who is there. */
export const rememberSignIn = (isSignedIn: boolean): void => {
  attempt(() =>
    isSignedIn ? localStorage.setItem(storageKey, "yes") : localStorage.removeItem(storageKey),
  );
};

const hasOwnScreen = ({ hash, pathname }: Location) =>
  /^#\/*(signup|invite|password)\b/.test(hash) || pathname.startsWith("/app/");

/** Whether the server says that nobody is signed in, at an address that asks to sign in then. */
export const needsOnlySignIn = async (): Promise<boolean> => {
  const answer = askAhead("/v2.0/users/me");
  if (isNative() || hasOwnScreen(window.location)) return false;
  if (attempt(() => localStorage.getItem(storageKey))) return false;
  try {
    const { status } = await answer;
    return status === 401 || status === 403;
  } catch {
    return false;
  }
};
