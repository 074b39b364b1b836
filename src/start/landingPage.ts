import { authentication } from "@/context/auth";
import { History } from "@/lib/history";
import { ROUTES } from "@/routes";

/** The signed-in user as far as the page knows, without asking the server. */
export const getCurrentUser = async () => {
  const { data } = await authentication({ fetchPolicy: "cache-only" });
  return data?.currentUser ?? null;
};

/** Of those who have chosen no other. */
const LANDING_PAGE = "fields";

type LandingUser = { landingPage: string | null } | null;

/** Finds what loads the module of an address, written as "marketing" or "#marketing". */
const findModule = (address: string) => {
  const [page = ""] = address.replace(/^[#/]+/, "").split(/[/?]/);
  return Object.hasOwn(ROUTES, page) ? ROUTES[page] : undefined;
};

/** Loads the first screen while the server is asked who is there. */
export const loadAhead = (address: string): void => {
  const load = findModule(address || LANDING_PAGE);
  // Should it fail, the router tells.
  load?.().catch(() => {});
};

export const determineLandingPage = (user: LandingUser): string => {
  if (!user) return "login";
  return user.landingPage && findModule(user.landingPage) ? user.landingPage : LANDING_PAGE;
};

export const goToLandingPage = async (): Promise<void> => {
  const landingPage = determineLandingPage(await getCurrentUser());
  History.navigate(landingPage, { trigger: true, replace: true });
};
