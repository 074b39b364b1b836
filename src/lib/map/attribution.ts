/*
 * Puts the credits for the imagery on a map as two Leaflet controls, so that the links to the
 * data's makers stay in the default bottom right corner while the word mark stands at the bottom
 * left.
 */
import { Control, type Map as LeafletMap } from "leaflet";
import { settings } from "../settings";

const mapData = [
  '<a href="https://www.mapbox.com/about/maps/">© Mapbox</a>',
  '<a href="https://www.openstreetmap.org/copyright">© OpenStreetMap</a>',
  '<strong><a href="https://apps.mapbox.com/feedback/" target="_blank" rel="noopener">Improve this map</a></strong>',
].join(" ");

const wordMark =
  '<a class="mapbox-wordmark" href="https://www.mapbox.com/about/maps/" target="_blank" rel="noopener">Mapbox</a>';

/** Names the makers of the imagery, as the map service asks. Plain ground has none. */
export const addAttribution = (map: LeafletMap): void => {
  if (!settings.mapServiceToken) return;
  // Unless the prefix is off, Leaflet puts its own link before the text.
  new Control.Attribution({ prefix: false }).addAttribution(mapData).addTo(map);
  new Control.Attribution({ prefix: false, position: "bottomleft" })
    .addAttribution(wordMark)
    .addTo(map);
};
