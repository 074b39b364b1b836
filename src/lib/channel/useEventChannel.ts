import { useState } from "react";
import { EventChannel } from "./EventChannel";

/** The channel of that name; the first name counts for the component's life. */
export const useEventChannel = (name: string): EventChannel => {
  const [channel] = useState(() => EventChannel.getChannel(name));
  return channel;
};
