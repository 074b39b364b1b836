import { afterFirstScreen } from "@/lib/afterFirstScreen";
import { settings } from "@/lib/settings";

type Service = typeof import("./sentry");

/** Whether this build sends reports at all; without a service they end on the console. */
export const isReportingOn = Boolean(settings.sentryDsn);

let letStart: () => void = () => {};
const mayStart = new Promise<void>((resolve) => {
  letStart = resolve;
});
let service: Promise<Service> | undefined;

const loadService = () => {
  service ??= mayStart.then(afterFirstScreen).then(async () => {
    const loaded = await import("./sentry");
    loaded.start();
    return loaded;
  });
  return service;
};

/** Hands the service something, in order; what comes before its start waits for it. */
export const withService = (act: (service: Service) => void): void => {
  if (!isReportingOn) return;
  loadService()
    .then(act)
    .catch((error: unknown) => console.warn("Error reporting is not available:", error));
};

export const startService = (): void => {
  letStart();
};
