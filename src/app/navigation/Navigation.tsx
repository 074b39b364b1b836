import { useAuth } from "@/context/auth";
import { useViewType } from "@/hooks";
import { DesktopMenu } from "./DesktopMenu";
import { ResponsiveMenu } from "./ResponsiveMenu";

/** The main menu of whoever is signed in. */
export const Navigation = () => {
  const { isLoggedIn } = useAuth();
  const viewType = useViewType();
  if (!isLoggedIn) return null;
  return viewType === "desktop" ? <DesktopMenu /> : <ResponsiveMenu />;
};
