import { type ComponentType, Suspense, useEffect, useEffectEvent, useState } from "react";
import { EventChannel } from "@/lib/channel";
import { OpeningModal } from "./OpeningModal";

const notLoaded = "This could not be loaded. Please check your connection and try again.";

/**
 * A window whose code comes when it is first opened. Without a connection it says so and closes, and
 * the next opening tries again. (With React's `lazy` the page would go, and the window never open.)
 */
export const loadModal = <Props extends { onClose: () => void }>(
  load: () => Promise<ComponentType<Props>>,
) => {
  let Loaded: ComponentType<Props> | undefined;

  return (props: Props) => {
    const [, setLoaded] = useState(false);
    const close = useEffectEvent(props.onClose);

    useEffect(() => {
      if (Loaded) return;
      let isOpen = true;
      load().then(
        (component) => {
          Loaded = component;
          if (isOpen) setLoaded(true);
        },
        () => {
          if (!isOpen) return;
          EventChannel.getChannel("toast").fire("warn", { message: notLoaded });
          close();
        },
      );
      return () => {
        isOpen = false;
      };
    }, []);

    const opening = <OpeningModal onClose={props.onClose} />;
    return <Suspense fallback={opening}>{Loaded ? <Loaded {...props} /> : opening}</Suspense>;
  };
};
