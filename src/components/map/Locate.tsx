import { useMap } from "./MapContext";
import { MapImageButton } from "./MapImageButton";

const CLOSE_ZOOM = 18;

/** Shows where the user is, once the device has told. */
export const Locate = ({ onChange }: { onChange?: () => void }) => {
  const map = useMap();
  const showUser = () => {
    const position = map.getUserLocation();
    if (!position) return;
    map.setView(position, CLOSE_ZOOM);
    onChange?.();
  };
  return (
    <MapImageButton
      src="/images/map/icon-locate-me.png"
      label="Find my current location"
      onClick={showUser}
    />
  );
};
