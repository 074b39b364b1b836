import "@/lib/validation/registerValidation";
import "@/collection/graphql/units/registerEnumerations";
import { AppInstance as App } from "@/layout/display";
import { router, startRouting } from "./router";
import { rememberSignIn } from "./start/knownVisitor";
import { getCurrentUser } from "./start/landingPage";
import { prepare } from "./start/prepare";

/** Starts the whole program, for people who are signed in and for all screens of visitors. */
export const startProgram = async (): Promise<void> => {
  try {
    prepare(router.reroute);
    await startRouting();
    rememberSignIn(Boolean(await getCurrentUser()));
  } catch (error) {
    App.fail(error);
  }
};
