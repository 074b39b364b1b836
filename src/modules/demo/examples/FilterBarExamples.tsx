/*
 * Shows a filter bar with its window, and the message for a list without matches. A hook holds the
 * applied filters, starting from the defaults, and its whole result is passed to the bar. The
 * window works on choices that it hands to its content together with a function to change them.
 */
import {
  FilterBar,
  FilterDates,
  FilterTags,
  ListFilterModal,
  RefineFilters,
} from "@/components/ro-ru/filter-bar";
import { useListFilters } from "@/hooks";
import { Example } from "../gallery/Example";

const orders = [
  { label: "Newest first", value: "newest" },
  { label: "Field", value: "field" },
];

const crops = [
  { label: "Corn", value: "corn" },
  { label: "Soybeans", value: "soybeans" },
];

/**
 * The window passes its choices on as the dates, so the names startDate and endDate have to suit
 * FilterDates as well.
 */
interface NoteFilters {
  crops: string[];
  startDate: string | null;
  endDate: string | null;
  search: string;
  sortCriteria: string;
}

/**
 * A function rather than a constant, so each call gives a new object and a new crops array that no
 * earlier caller holds. The sort value has to match an entry in orders.
 */
const getDefaults = (): NoteFilters => ({
  crops: ["corn"],
  startDate: null,
  endDate: null,
  search: "",
  sortCriteria: "newest",
});

const FiltersExample = () => {
  const list = useListFilters(getDefaults);
  // An empty search is falsy, so the output stays blank until there is a text to report.
  const { search } = list.filters;
  return (
    <>
      <FilterBar
        drawWindow={(window) => (
          <ListFilterModal {...window} title="Filter notes">
            {(choices, choose) => (
              <>
                <FilterTags
                  id="crops"
                  label="Crops"
                  onChange={(chosen) => choose({ crops: chosen })}
                  options={crops}
                  value={choices.crops}
                />
                <FilterDates dates={choices} onChange={choose} />
              </>
            )}
          </ListFilterModal>
        )}
        list={list}
        sortOptions={orders}
      />
      <output>{search && `Searched for ${search}`}</output>
    </>
  );
};

export const FilterBarExamples = () => (
  <>
    <Example
      title="Above a list"
      note="The list hears of the window's choices when they are applied."
    >
      <FiltersExample />
    </Example>
    <Example title="Nothing matches">
      <RefineFilters filterType="Satellite Imagery" icon="imagery" />
    </Example>
  </>
);
