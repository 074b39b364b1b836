import { useAuth } from "@/context/auth";

const advisorRoles = ["marketing_advisor", "brantwick_admin"];

/** Whether the user advises farms on marketing instead of working on one. */
export const useMarketingAdvisor = () => {
  const { currentUser } = useAuth();
  return { isMarketingAdvisor: advisorRoles.includes(currentUser?.role ?? "") };
};
