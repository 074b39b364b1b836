import { mayPass } from "@/collection/graphql/clients/rereadFailed";
import { ErrorComponent } from "@/components/ro-ru/feedback";
import { authentication } from "@/context/auth";
import { AppInstance as App } from "@/layout/display";
import { askUntilAnswered, explainFailure } from "@/lib/ajax";
import { EventChannel } from "@/lib/channel";
import { createRoutes, fragmentRouter, type NavigateOptions } from "@/lib/fragment-router";
import { History, optionallyReplaceState, translateUrl } from "@/lib/history";
import { goToLandingPage } from "@/start/landingPage";
import { openPage } from "@/start/openPage";
import {
  showInvite,
  showLogin,
  showPasswordReset,
  showPasswordResetToken,
  showSignup,
} from "@/start/sessionScreens";

const execute = async (callback: () => unknown) => {
  try {
    await callback();
  } catch (error) {
    App.fail(error);
  }
};

const routes = createRoutes(
  {
    "": goToLandingPage,
    login: showLogin,
    signup: showSignup,
    invite: showInvite,
    "password/reset": showPasswordReset,
    "password/reset/:token": showPasswordResetToken,
    ":page(/*subroute)": openPage,
  },
  { execute },
);

const startHistory = () => {
  optionallyReplaceState(window.location.href, (state, title, url) =>
    window.history.replaceState(state, title, url),
  );
  History.initialize();
};

/** Leads every address to its screen, as soon as the server has said who is signed in. */
export const startRouting = async (): Promise<void> => {
  fragmentRouter.addRoutes(routes);
  EventChannel.getChannel("app").on("failure", () => App.display(ErrorComponent));
  await askUntilAnswered(authentication).catch((error: unknown) => {
    // Who is refused is a visitor, and led to the sign-in screen. Without an answer nobody can tell.
    if (!mayPass(error)) return;
    const reason = explainFailure(error) ?? "The server can't answer at the moment.";
    throw new Error(reason, { cause: error });
  });
  startHistory();
};

/** The top router, for what comes from outside the page. */
export const router = {
  navigate(fragment: string, options?: NavigateOptions) {
    History.navigate(fragment, options);
    return router;
  },

  /** Opens the screen of a link, as those that open the phone app. */
  reroute(url: URL) {
    const { hash, pathname, search } = translateUrl(url);
    router.navigate(hash || `${pathname}${search}`, { replace: true, trigger: true });
  },
};
