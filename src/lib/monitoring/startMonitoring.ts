/*
 * Waits for `afterFirstScreen` before it imports the Datadog code, and turns a failure while
 * waiting, loading or starting into a console warning, so callers get no rejection.
 */
import { afterFirstScreen } from "@/lib/afterFirstScreen";
import { settings } from "@/lib/settings";

/** Starts real-user monitoring, if this build has its keys. */
export const startMonitoring = async (): Promise<void> => {
  const { monitoringApplicationId, monitoringClientToken } = settings;
  if (!monitoringApplicationId || !monitoringClientToken) return;
  try {
    await afterFirstScreen();
    const { startDatadog } = await import("./datadog");
    startDatadog(monitoringApplicationId, monitoringClientToken);
  } catch (error) {
    console.warn("Monitoring is not available:", error);
  }
};
