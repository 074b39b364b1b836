import { useMap } from "./MapContext";
import { MapImageButton } from "./MapImageButton";

const CLOSE_ZOOM = 18;

interface LocateProps {
  disabled?: boolean;
  /** The user's position is in view. */
  onChange?: () => void;
}

/** Shows where the user is, once the device has told. */
export const Locate = ({ disabled, onChange }: LocateProps) => {
  const map = useMap();
  const showUser = () => {
    const position = map.getUserLocation();
    if (!position) return;
    map.setView(position, CLOSE_ZOOM);
    onChange?.();
  };
  return (
    <MapImageButton
      disabled={disabled}
      src="/images/map/icon-locate-me.png"
      label="Find my current location"
      onClick={showUser}
    />
  );
};
