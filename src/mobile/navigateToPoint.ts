import { getPlatform } from "./getPlatform";

interface Destination {
  latitude: number;
  longitude: number;
  /** What the maps app calls the place. */
  name: string;
}

/** Opens the device's maps app for the way to a point; in a browser, a maps site. */
export const navigateToPoint = ({ latitude, longitude, name }: Destination): void => {
  const point = `${latitude},${longitude}`;
  const addresses = {
    android: `geo:0,0?q=${point}(${encodeURIComponent(name)})`,
    ios: `maps://?daddr=${point}&q=${encodeURIComponent(name)}`,
    web: `https://www.google.com/maps/dir/?api=1&destination=${point}`,
  };
  window.open(addresses[getPlatform()], "_blank", "noopener");
};
