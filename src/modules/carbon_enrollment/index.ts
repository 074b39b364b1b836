/*
 * Maps the partner's id in the address to its enrollment screen. Each screen is imported through a
 * function, so its code can be loaded when it is needed.
 */
import { leaveProgramme } from "@/components/enrollment";
import { AppInstance as App, loadScreen } from "@/layout/display";
import { SubRoute } from "@/lib/sub-route";

/** By the partners' ids. */
const programmes = new Map([
  ["indigo", loadScreen(async () => (await import("./IndigoEnrollment")).IndigoEnrollment)],
  ["nori", loadScreen(async () => (await import("./NoriEnrollment")).NoriEnrollment)],
  ["regrow", loadScreen(async () => (await import("./RegrowEnrollment")).RegrowEnrollment)],
]);

/**
 * An id that is not in the map, such as a mistyped one, leads out through leaveProgramme instead
 * of to an empty screen.
 */
const showProgramme = (clientId: string) => {
  const Programme = programmes.get(clientId);
  if (Programme) App.display(Programme, { screenName: "Carbon enrollment" });
  else leaveProgramme();
};

/** The screens below "#carbon_enrollment", to which the partners' own pages lead. */
export const init = (prefix: string) =>
  new SubRoute(
    prefix,
    { "": () => showProgramme(""), ":clientId": showProgramme },
    { createTrailingSlashRoutes: true },
  );
