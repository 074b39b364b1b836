import { sortBy } from "lodash-es";
import { useZuvuAdvisorConfig } from "@/collection/graphql/advisor";
import { getAllPeople } from "@/collection/graphql/people";
import { ColorPalette } from "@/components/ro-ru/colors";
import { useAuth } from "@/context/auth";
import { useMarketingAdvisor, useRestQuery } from "@/hooks";
import type { Banner } from "./Banner";

/** A text that Markdown draws as it is, on one line, whatever signs it holds. */
const escapeMarkdown = (text: string): string =>
  text
    .trim()
    .replace(/\s+/g, " ")
    .replace(/[!-/:-@[-`{-~]/g, "\\$&");

/** Tells a marketing advisor whose farm is open, and leads back to the advisor's customers. */
export const useViewingUserBanner = (): Banner | null => {
  const { currentUser } = useAuth();
  const { isMarketingAdvisor } = useMarketingAdvisor();
  const { data } = useRestQuery(getAllPeople, { skip: !isMarketingAdvisor });
  const { urls } = useZuvuAdvisorConfig().data;
  if (!currentUser || !isMarketingAdvisor) return null;

  const admins = data?.people.filter(({ role }) => role === "admin");
  const [oldest] = sortBy(admins, "created");
  const name = escapeMarkdown(oldest?.name || "--");
  const customerList = `${urls?.customerManagement ?? ""}/customers`;
  return {
    id: "viewing-user",
    priority: 3,
    backgroundColor: ColorPalette.blue,
    message: `Viewing User: **${name}** &#x2022; [Return to Customer List](${customerList})`,
  };
};
