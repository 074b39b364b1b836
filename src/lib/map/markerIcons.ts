import { Icon } from "leaflet";
import iconUrl from "leaflet/dist/images/marker-icon.png";
import iconRetinaUrl from "leaflet/dist/images/marker-icon-2x.png";
import shadowUrl from "leaflet/dist/images/marker-shadow.png";

/** The default marker looks for its pictures beside the style sheet, where a build doesn't put them. */
export const setMarkerPictures = (): void => {
  Icon.Default.imagePath = "";
  Icon.Default.mergeOptions({ iconRetinaUrl, iconUrl, shadowUrl });
};

export const createLocationIcon = (): Icon =>
  new Icon({ iconUrl: "/images/map/location.png", iconSize: [20, 20] });
