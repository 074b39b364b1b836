import { useState } from "react";
import {
  FilterDates,
  Filters,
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

interface NoteFilters {
  crops: string[];
  startDate: string | null;
  endDate: string | null;
  search: string;
  order: string;
}

const getDefaults = (): NoteFilters => ({
  crops: ["corn"],
  startDate: null,
  endDate: null,
  search: "",
  order: "newest",
});

const FiltersExample = () => {
  const { change, filters, reset, resets } = useListFilters(getDefaults);
  const [isModalShown, setModalShown] = useState(false);
  const { search, order, ...counted } = filters;
  return (
    <>
      <Filters
        key={resets}
        filters={counted}
        search={search}
        setSearch={(text) => change({ search: text })}
        setShowFilterModal={setModalShown}
        sortOptions={orders}
        sortCriteria={order}
        setSortCriteria={(next) => change({ order: next })}
      />
      <output>{search && `Searched for ${search}`}</output>
      {isModalShown && (
        <ListFilterModal
          filters={filters}
          onApply={change}
          onClear={reset}
          onClose={() => setModalShown(false)}
          title="Filter notes"
        >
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
