import { AppInstance as App } from "@/layout/display";
import { SubRoute } from "@/lib/sub-route";
import { ConsentPage } from "./ConsentPage";

/** The screens below "#zenthra_plus", to which the mails of the advisors' programme lead. */
export const init = (prefix: string) =>
  new SubRoute(
    prefix,
    {
      consent: (query) => {
        const token = query?.token;
        App.display(ConsentPage, { token: typeof token === "string" ? token : "" });
        App.setTitle("Consent");
      },
    },
    { createTrailingSlashRoutes: true },
  );
