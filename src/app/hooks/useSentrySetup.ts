import { useEffect } from "react";
import { useAuth } from "@/context/auth";
import { setUser, startErrorReports } from "@/lib/errors/report";
import { settings } from "@/lib/settings";
import { getPlatform } from "@/mobile";

/** Starts error reports and tells them who is signed in; signing out takes the person away. */
export const useSentrySetup = (): void => {
  const { currentUser } = useAuth();

  useEffect(startErrorReports, []);

  useEffect(() => {
    if (!currentUser) return;
    setUser({
      clientVersion: settings.clientVersion ?? "dev",
      id: currentUser.id,
      email: currentUser.email,
      enterpriseId: currentUser.enterpriseId,
      fullName: currentUser.name,
      ip_address: "{{auto}}",
      platform: getPlatform(),
      userAgent: navigator.userAgent,
    });
  }, [currentUser]);
};
