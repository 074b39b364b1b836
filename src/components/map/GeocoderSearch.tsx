import { latLng } from "leaflet";
import { useState } from "react";
import type { GroupBase, StylesConfig } from "react-select";
import AsyncSelect from "react-select/async";
import { UIColors } from "@/components/ro-ru/colors";
import { Mixins } from "@/components/ro-ru/constants";
import { kitStyleSheet } from "@/components/ro-ru/styles/kitStyleSheet";
import { mapUtils, type Place, type SearchResult, searchPlaces } from "@/lib/map";
import { MAP_LOCATION_SEARCH } from "@/lib/metrics";

const PLACEHOLDER = 'Type an address or "lng, lat" to search';
const NOTHING_FOUND = "Sorry, we couldn't find any results.";

interface PlaceOption extends Place {
  /** What was typed when it was found. */
  query: string;
}

const styles = kitStyleSheet.create({
  search: { maxWidth: "100%", minWidth: 0, pointerEvents: "auto", width: "21rem" },
  magnifier: { height: "1.5rem", margin: "0.25rem", opacity: 0.6, width: "1.5rem" },
});

const selectStyles: StylesConfig<PlaceOption, false, GroupBase<PlaceOption>> = {
  // As high as the buttons beside it.
  control: (base) => ({ ...base, minHeight: "2.5rem" }),
  placeholder: (base) => ({ ...base, ...Mixins.cutOff, color: UIColors.quiet }),
  singleValue: (base) => ({ ...base, whiteSpace: "nowrap", width: "17rem" }),
};

const Magnifier = () => (
  <img className={kitStyleSheet.css(styles.magnifier)} src="/images/icons/search.svg" alt="" />
);

const components = {
  DropdownIndicator: Magnifier,
  IndicatorSeparator: null,
  LoadingIndicator: undefined,
};

/**
 * Asks once for each text. The select box's own memory forgets what was answered after the next
 * letter, which on a slow line is nearly everything.
 */
const createSearch = () => {
  const found = new Map<string, Promise<PlaceOption[]>>();
  return (query: string) => {
    const known = found.get(query);
    if (known) return known;
    const options = searchPlaces(query).then((places) =>
      places.map((place) => ({ ...place, query })),
    );
    found.set(query, options);
    options.catch(() => found.delete(query));
    return options;
  };
};

/** Counts metres: with the fields around it. */
const VIEW_WIDTH = 2000;

const toResult = ({ center: [lng, lat], geometry }: PlaceOption): SearchResult => {
  // An address is a single point, and its own view would show a piece of one field.
  const surroundings = latLng(lat, lng).toBounds(VIEW_WIDTH);
  return {
    bounds: surroundings.extend(mapUtils.getBoundsFromGeometry(geometry)),
    location: { lat, lng },
  };
};

/** Finds a place by its address. */
export const GeocoderSearch = ({ onChange }: { onChange: (result: SearchResult) => void }) => {
  const [loadOptions] = useState(createSearch);
  const choose = (option: PlaceOption | null) => {
    if (!option) return;
    MAP_LOCATION_SEARCH.track({ query: option.query });
    onChange(toResult(option));
  };
  return (
    <div id="map-control-search" className={kitStyleSheet.css(styles.search)}>
      <AsyncSelect
        aria-label={PLACEHOLDER}
        components={components}
        getOptionLabel={(place) => place.place_name}
        getOptionValue={(place) => place.id}
        isClearable
        loadOptions={loadOptions}
        noOptionsMessage={({ inputValue }) => (inputValue ? NOTHING_FOUND : PLACEHOLDER)}
        onChange={choose}
        placeholder={PLACEHOLDER}
        styles={selectStyles}
      />
    </div>
  );
};
