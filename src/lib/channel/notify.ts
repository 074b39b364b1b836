import { EventChannel } from "./EventChannel";

/**
 * Shows a short notice at the top of the window. Returns the function that takes it back, for a
 * failure after which a second try has succeeded.
 */
export const notify = (
  message: string,
  event: "error" | "success" | "warn" = "warn",
): (() => void) => {
  const channel = EventChannel.getChannel("toast");
  const notice = { message };
  void channel.fire(event, notice);
  return () => {
    void channel.fire("settled", notice);
  };
};
