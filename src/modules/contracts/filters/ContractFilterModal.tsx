/*
 * Builds the window in which a user narrows the contract list. The page's context supplies the
 * filters in force, and ListFilterModal hands its children the choices made so far plus a choose
 * function. Each filter reads its own part of those choices and reports back just the fields it
 * changes, as a partial ContractFilters. Commodities, buyers and marketing crops are read from the
 * server by the filter that offers them, so each of these waits on its own reading. Applying goes
 * through setFilters of the context, clearing through clearFilters.
 */
import { range, sortBy } from "lodash-es";
import { getContractBuyerNames, getContractCommodities } from "@/collection/graphql/contracts";
import { GET_ALL_MARKETED_CROPS } from "@/collection/graphql/marketing";
import { useReading } from "@/collection/graphql/useReading";
import { FilterSelect } from "@/components/chooser";
import { TagSelectGroup } from "@/components/ro-ru/choice";
import { ReadingView } from "@/components/ro-ru/feedback";
import { FilterDates, FilterTags, ListFilterModal } from "@/components/ro-ru/filter-bar";
import { ClearAllFormGroup } from "@/components/ro-ru/form";
import { useContractsIndexPage } from "../list-state/ContractsIndexContext";
import { type ContractFilters, getCurrentFilterCount } from "../list-state/contractsQuery";
import { deliveryPresets, getPresetDates } from "./deliveryPresets";

/**
 * The form's schema also accepts UNFILLED and UNPRICED, which have no tag here.
 */
const statuses = [
  { label: "Open", value: "OPEN" },
  { label: "Closed", value: "CLOSED" },
] as const;

/**
 * Runs on each render rather than once at load, so the years move on with the calendar.
 */
const listYears = () => {
  // With an end below the start, lodash counts down and leaves the end out: in 2025 next is 2026
  // and range(2026, 2019) gives 2026 to 2020, seven years with the newest first.
  const next = new Date().getFullYear() + 1;
  return range(next, next - 7).map((year) => ({ label: String(year), value: year }));
};

interface FilterProps {
  choices: ContractFilters;
  choose: (changes: Partial<ContractFilters>) => void;
}

/**
 * Chosen by id and shown by name, in order of name. The tags are rendered from the reading's
 * result, which ReadingView passes on.
 */
const ContractCommodityFilter = ({ choices, choose }: FilterProps) => (
  <ReadingView of={useReading(getContractCommodities)} subject="Your commodities">
    {({ contractCommodities }) => (
      <FilterTags
        id="commoditiesFilter"
        label="Commodities"
        onChange={(commodities) => choose({ commodities })}
        options={sortBy(contractCommodities, "name").map(({ id, name }) => ({
          label: name,
          value: id,
        }))}
        value={choices.commodities}
      />
    )}
  </ReadingView>
);

/**
 * Here the name is both label and value, as a contract holds its buyer as plain text and not as an
 * id.
 */
const ContractBuyerFilter = ({ choices, choose }: FilterProps) => (
  <ReadingView of={useReading(getContractBuyerNames)} subject="Your buyers">
    {({ buyerNames }) => (
      <FilterTags
        id="buyersFilter"
        label="Buyer"
        onChange={(buyers) => choose({ buyers })}
        options={sortBy(buyerNames, "name").map(({ name }) => ({ label: name, value: name }))}
        value={choices.buyers}
      />
    )}
  </ReadingView>
);

/**
 * A change of one day carries either startDate or endDate, and the presence of the key decides
 * which, not its value. So a cleared start, { startDate: null }, still reaches deliveryStartDate,
 * as undefined. A preset replaces both days at once; its tags get no value, since only the
 * resulting days are kept among the choices.
 */
const ContractDeliveryDateFilter = ({ choices, choose }: FilterProps) => (
  <>
    <FilterDates
      dates={{ endDate: choices.deliveryEndDate, startDate: choices.deliveryStartDate }}
      label="Delivery"
      onChange={(day) =>
        choose(
          "startDate" in day
            ? { deliveryStartDate: day.startDate ?? undefined }
            : { deliveryEndDate: day.endDate ?? undefined },
        )
      }
    />
    <TagSelectGroup
      id="datePresets"
      onChange={(preset) => preset && choose(getPresetDates(preset))}
      options={deliveryPresets}
    />
  </>
);

const ContractMarketedCropFilter = ({ choices, choose }: FilterProps) => {
  // No ReadingView here: the select shows the loading itself. Until data arrives, sortBy turns
  // undefined into an empty list, so the options are empty instead of failing.
  const { data, isLoading } = useReading(GET_ALL_MARKETED_CROPS);
  return (
    <ClearAllFormGroup label="Marketing Crop" onClear={() => choose({ marketedCrops: [] })}>
      <FilterSelect
        isLoading={isLoading}
        onChange={(marketedCrops) => choose({ marketedCrops })}
        options={sortBy(data?.marketedCrops, ["year", "name"]).map(({ id, name, year }) => ({
          // Most farms plan a crop of the same name each year.
          label: name.includes(String(year)) ? name : `${name} ${year}`,
          value: id,
        }))}
        placeholder="Select marketing crop"
        value={choices.marketedCrops}
      />
    </ClearAllFormGroup>
  );
};

/** Narrows the list of contracts. */
export const ContractFilterModal = ({ onClose }: { onClose: () => void }) => {
  const { clearFilters, currentFilters, setFilters } = useContractsIndexPage();
  return (
    <ListFilterModal
      applyText={(choices) => {
        // Counts the choices handed in by the modal, not the filters in force: three give "Apply
        // (3) Filters", and zero leaves the number out.
        const count = getCurrentFilterCount(choices);
        return count ? `Apply (${count}) Filters` : "Apply Filters";
      }}
      clearText="Clear filters"
      filters={currentFilters}
      onApply={setFilters}
      onClear={clearFilters}
      onClose={onClose}
      title="Filters"
    >
      {(choices, choose) => (
        <>
          <TagSelectGroup
            id="contractStatusFilter"
            label="Status"
            onChange={(contractStatus) => choose({ contractStatus })}
            options={statuses}
            value={choices.contractStatus}
          />
          <FilterTags
            id="cropYearFilter"
            label="Crop Year"
            onChange={(cropYears) => choose({ cropYears })}
            options={listYears()}
            value={choices.cropYears}
          />
          <ContractCommodityFilter choices={choices} choose={choose} />
          <ContractBuyerFilter choices={choices} choose={choose} />
          <ContractDeliveryDateFilter choices={choices} choose={choose} />
          <ContractMarketedCropFilter choices={choices} choose={choose} />
        </>
      )}
    </ListFilterModal>
  );
};
