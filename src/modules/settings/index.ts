import { Placeholder } from "@/components/placeholder";
import { AppInstance as App } from "@/layout/display";
import { SubRoute } from "@/lib/sub-route";
import { ExpenseAndRevenuePage } from "./accounts/ExpenseAndRevenuePage";

const showPlaceholder = () =>
  App.display(Placeholder, { name: "Settings", screenName: "Settings" });

/** The screens below "#settings". */
export const init = (prefix: string) =>
  new SubRoute(
    prefix,
    {
      expense_and_revenue: () =>
        App.display(ExpenseAndRevenuePage, { screenName: "Expense & Revenue Accounts" }),
      "": showPlaceholder,
      "*rest": showPlaceholder,
    },
    { createTrailingSlashRoutes: true },
  );
