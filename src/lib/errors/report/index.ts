import { maskSecrets, maskText } from "@/lib/secrets";
import { isReportingOn, startService, withService } from "./service";
import type { Breadcrumb, ReportContext, ReportUser } from "./types";

export type { Breadcrumb, ReportContext, ReportUser } from "./types";

/** An error class may carry its own facts, as `SentryInfoError` does. */
const factsOf = (error: unknown): Record<string, unknown> | undefined => {
  if (!(error instanceof Error) || !("getContext" in error)) return undefined;
  const context = typeof error.getContext === "function" ? error.getContext() : undefined;
  return context?.extra;
};

/** Tells the makers of a failure that the program survived. Reports leave in order. */
export const captureException = (error: unknown, context: ReportContext = {}): void => {
  const extra = maskSecrets({ ...factsOf(error), ...context.extra });
  if (!isReportingOn) console.error(error, extra);
  withService((service) => service.captureException(error, { extra }));
};

/** Tells the makers of a failure that has a text and no exception. */
export const captureMessage = (message: string, context: ReportContext = {}): void => {
  const text = maskText(message);
  const extra = maskSecrets({ ...context.extra });
  if (!isReportingOn) console.error(text, extra);
  withService((service) => service.captureMessage(text, { level: "error", extra }));
};

/** Says who uses the program; null after signing out. */
export const setUser = (user: ReportUser | null): void => {
  withService((service) => service.setUser(user && { ...user, email: user.email ?? undefined }));
};

/** A step on the way to a failure; it stays beside later reports too. */
export const addBreadcrumb = (breadcrumb: Breadcrumb): void => {
  const masked = maskSecrets(breadcrumb);
  withService((service) => service.addBreadcrumb(masked));
};

/** Names what the user was doing, for this report and later ones. */
export const setTransactionName = (name: string): void => {
  withService((service) => service.setTransactionName(name));
};

/** Starts sending, uncaught failures included. Until then reports wait. */
export const startErrorReports = (): void => startService();
