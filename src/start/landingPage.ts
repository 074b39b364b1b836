import { authentication } from "@/context/auth";
import { History } from "@/lib/history";
import { ROUTES } from "@/routes";

/** The signed-in user as far as the page knows, without asking the server. */
export const getCurrentUser = async () => {
  const { data } = await authentication({ fetchPolicy: "cache-only" });
  return data?.currentUser ?? null;
};

type LandingUser = { landingPage: string | null } | null;

/** Whether the address, written as "marketing" or "#marketing", has a module. */
const isPage = (address: string) => {
  const [page = ""] = address.replace(/^[#/]+/, "").split(/[/?]/);
  return Object.hasOwn(ROUTES, page);
};

export const determineLandingPage = (user: LandingUser): string => {
  if (!user) return "login";
  return user.landingPage && isPage(user.landingPage) ? user.landingPage : "fields";
};

export const goToLandingPage = async (): Promise<void> => {
  const landingPage = determineLandingPage(await getCurrentUser());
  History.navigate(landingPage, { trigger: true, replace: true });
};
