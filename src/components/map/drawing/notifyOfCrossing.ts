import { EventChannel } from "@/lib/channel";

export const notifyOfCrossing = (): void => {
  const message = "Self-intersecting shapes are invalid. Please try again.";
  EventChannel.getChannel("toast").fire("warn", { message });
};
