/*
 * Sets up the Sentry browser client, which `service.ts` loads on demand and starts before any
 * report reaches it, and masks secrets in breadcrumbs as they are recorded and in events just
 * before they leave.
 */
import {
  addBreadcrumb,
  captureException,
  captureMessage,
  getCurrentScope,
  init,
  setUser,
} from "@sentry/browser";
import { maskSecrets } from "@/lib/secrets";
import { settings } from "@/lib/settings";

export { addBreadcrumb, captureException, captureMessage, setUser };

export const start = () => {
  init({
    dsn: settings.sentryDsn,
    environment: settings.sentryEnvironment || window.location.hostname,
    normalizeDepth: 10,
    release: settings.clientVersion ?? "dev",
    // The service adds addresses, console lines and request data of its own.
    beforeBreadcrumb: (breadcrumb) => maskSecrets(breadcrumb),
    // The spread comes first, so that the masked fields after it replace the originals.
    beforeSend: (event) => ({
      ...event,
      message: maskSecrets(event.message),
      transaction: maskSecrets(event.transaction),
      exception: maskSecrets(event.exception),
      request: maskSecrets(event.request),
      extra: maskSecrets(event.extra),
      contexts: maskSecrets(event.contexts),
    }),
  });
};

export const setTransactionName = (name: string) => {
  getCurrentScope().setTransactionName(name);
};
