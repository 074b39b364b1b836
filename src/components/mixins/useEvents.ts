import { type RefObject, useEffect, useEffectEvent } from "react";
import { View } from "@/model/base";

/**
 * Gives a component a view of the older layer over its root element. With it `connect` handles events
 * of elements inside and listens to older records; all of that ends with the component.
 */
export const useEvents = (root: RefObject<Element | null>, connect: (view: View) => void): void => {
  const onMount = useEffectEvent(connect);
  useEffect(() => {
    if (!root.current) return;
    const view = new View({ el: root.current });
    onMount(view);
    return () => {
      view.undelegateEvents().remove();
    };
  }, [root]);
};
