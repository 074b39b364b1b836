/*
 * Turns the part of the address after the prefix into a screen: "ostrand" shows the enrollment
 * page, whose code is imported on demand, while an empty or different id leaves the programme.
 */
import { leaveProgramme } from "@/components/enrollment";
import { AppInstance as App, loadScreen } from "@/layout/display";
import { SubRoute } from "@/lib/sub-route";

const OstrandEnrollmentPage = loadScreen(
  async () => (await import("./OstrandEnrollmentPage")).OstrandEnrollmentPage,
);

const showProgramme = (clientId: string) => {
  if (clientId !== "ostrand") leaveProgramme();
  else App.display(OstrandEnrollmentPage, { screenName: "Program enrollment" });
};

/** The screens below "#program_enrollment", to which the partners' own pages lead. */
export const init = (prefix: string) =>
  new SubRoute(
    prefix,
    { "": () => showProgramme(""), ":clientId": showProgramme },
    { createTrailingSlashRoutes: true },
  );
