import { sortBy } from "lodash-es";
import { getAllPeople } from "@/collection/graphql/people";
import { ColorPalette } from "@/components/ro-ru/colors";
import { useAuth } from "@/context/auth";
import { useMarketingAdvisor, useRestQuery } from "@/hooks";
import type { Banner } from "./Banner";
import { escapeMarkdown } from "./escapeMarkdown";

/** Tells a marketing advisor whose farm is open, and leads back to the advisor's customers. */
export const useViewingUserBanner = (): Banner | null => {
  const { currentUser } = useAuth();
  const { isMarketingAdvisor } = useMarketingAdvisor();
  const { data } = useRestQuery(getAllPeople);
  const customerManagement = "";
  if (!currentUser || !isMarketingAdvisor) return null;

  const admins = data?.people.filter(({ role }) => role === "admin");
  const [oldest] = sortBy(admins, "created");
  const name = escapeMarkdown(oldest?.name || "--");
  return {
    id: "viewing-user",
    priority: 3,
    backgroundColor: ColorPalette.blue,
    message: `Viewing User: **${name}** &#x2022; [Return to Customer List](${customerManagement}/customers)`,
  };
};
