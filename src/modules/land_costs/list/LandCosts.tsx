/*
 * Loads the farm's agreements and shows them as a list that can be searched, filtered, sorted and
 * ticked. The gate comes first, then the loading, then the list itself, which therefore works with
 * complete data. Filters, search and sorting are applied in this order on each drawing, and the
 * header, the figures and the rows all use that one result.
 */
import { useAgreements } from "@/collection/graphql/agreements";
import { ReadingView } from "@/components/ro-ru/feedback";
import { FilterBar } from "@/components/ro-ru/filter-bar";
import { loadModal } from "@/components/ro-ru/modal";
import { Container, Header } from "@/components/ro-ru/page";
import { useImmutableSet, useListFilters } from "@/hooks";
import { formatCount } from "@/lib/format";
import {
  type Agreements,
  getDefaultFilters,
  getFilteredAgreements,
} from "../filters/agreementFilters";
import {
  getGroupedAgreements,
  getSortedAgreements,
  sortOptions,
} from "../filters/getSortedAgreements";
import { LandCostsGate } from "../LandCostsGate";
import { AgreementBulkActions } from "./AgreementBulkActions";
import { AgreementSummary } from "./AgreementSummary";
import { AgreementTable } from "./AgreementTable";
import { CreateAgreementButton } from "./CreateAgreementButton";
import { GroupedAgreements } from "./GroupedAgreements";
import { getSearchAgreements } from "./getSearchAgreements";
import { NoAgreements } from "./NoAgreements";

/**
 * Loaded on demand, apart from the list.
 */
const AgreementFilterModal = loadModal(
  async () => (await import("../filters/AgreementFilterModal")).AgreementFilterModal,
);

const AgreementList = ({ agreements }: { agreements: Agreements }) => {
  const list = useListFilters(getDefaultFilters);
  // Kept here, above the tables, so the ticks outlast a change of filters or a switch between one
  // table and groups.
  const selection = useImmutableSet<number>();
  const { search, sortCriteria } = list.filters;
  const filtered = getFilteredAgreements(agreements, list.filters);
  // The search looks only through what the filters have left, so an expired agreement that they
  // hide is not found by its name either.
  const shown = getSortedAgreements(getSearchAgreements(filtered, search), sortCriteria);

  const drawList = () => {
    if (!shown.length) return <NoAgreements totalAgreements={agreements.length} />;
    // Sorting by type draws a pane for each kind in place of one table.
    if (sortCriteria !== "agreementType") {
      return <AgreementTable agreements={shown} selection={selection} />;
    }
    return getGroupedAgreements(shown).map(([groupName, ofKind]) => (
      <GroupedAgreements
        key={groupName}
        agreements={ofKind}
        groupName={groupName}
        selection={selection}
      />
    ));
  };
  return (
    <>
      <Header description={formatCount(shown.length, "agreement")} title="Land Costs">
        <CreateAgreementButton />
      </Header>
      <FilterBar
        drawWindow={(window) => <AgreementFilterModal {...window} agreements={agreements} />}
        list={list}
        searchPlaceholder="Find..."
        sortOptions={sortOptions}
      />
      <AgreementSummary shown={shown} total={agreements.length} />
      <AgreementBulkActions agreements={agreements} selection={selection} shown={shown} />
      {drawList()}
    </>
  );
};

/**
 * Stands apart from LandCosts so that its hook runs inside the gate. Until there is data it draws
 * a plain header, and after that the list brings its own, with the count.
 */
const AllAgreements = () => {
  const agreements = useAgreements();
  return (
    <Container>
      {!agreements.data && <Header title="Land Costs" />}
      <ReadingView of={agreements} subject="Your agreements">
        {({ agreements }) => <AgreementList agreements={agreements} />}
      </ReadingView>
    </Container>
  );
};

/** What the farm pays and earns for land, beside its crops. */
export const LandCosts = () => (
  <LandCostsGate>
    <AllAgreements />
  </LandCostsGate>
);
