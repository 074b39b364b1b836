import { useEffect, useEffectEvent, useState } from "react";
import { useMap } from "./MapContext";
import { MapImageButton } from "./MapImageButton";

const CLOSE_ZOOM = 18;

interface LocateProps {
  disabled?: boolean;
  /** The user's position is in view. */
  onChange?: () => void;
}

/** Shows where the user is, as soon as the device has told. */
export const Locate = ({ disabled, onChange }: LocateProps) => {
  const map = useMap();
  const [isWaiting, setWaiting] = useState(false);

  const showUser = () => {
    const position = map.getUserLocation();
    setWaiting(!position);
    if (!position) return;
    map.setView(position, CLOSE_ZOOM);
    onChange?.();
  };

  const showWaitingUser = useEffectEvent(showUser);
  useEffect(() => {
    if (!isWaiting) return;
    const show = () => showWaitingUser();
    // Who moves the map meanwhile wants to see something else.
    const giveUp = () => setWaiting(false);
    map.on("locationfound", show).on("dragstart", giveUp);
    return () => {
      map.off("locationfound", show).off("dragstart", giveUp);
    };
  }, [isWaiting, map]);

  return (
    <MapImageButton
      disabled={disabled}
      src="/images/map/icon-locate-me.png"
      label="Find my current location"
      onClick={showUser}
    />
  );
};
