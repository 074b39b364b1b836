/*
 * Builds the contents of the filter window for agreements. ListFilterModal hands the render
 * function the current choices and a choose function, and each control passes choose just the keys
 * that it changes. What is offered depends on the choices themselves: the expired checkbox decides
 * which agreements supply the fields, and the chosen types decide whether lease terms appear.
 */
import { uniqBy } from "lodash-es";
import type { AgreementType } from "@/collection/graphql/generated";
import { Checkbox } from "@/components/ro-ru/choice";
import {
  FilterDates,
  FilterOrder,
  FilterTags,
  type FilterWindow,
  ListFilterModal,
} from "@/components/ro-ru/filter-bar";
import { ClearAllFormGroup } from "@/components/ro-ru/form";
import { Chooser } from "@/components/ro-ru/picker";
import { writeDecimals } from "@/lib/decimal";
import { leaseTermTypes } from "../leaseTermTypes";
import { type AgreementFilters, type Agreements, getCurrentAgreements } from "./agreementFilters";
import { sortOptions } from "./getSortedAgreements";

/**
 * Apart from the agreements, everything goes on to ListFilterModal untouched.
 */
interface AgreementFilterModalProps extends FilterWindow<AgreementFilters> {
  agreements: Agreements;
}

/**
 * These values are compared with an agreement's agreementType, so they must match it exactly.
 */
const types: { label: string; value: AgreementType }[] = [
  { label: "Loans", value: "LOAN" },
  { label: "Leases", value: "LEASE" },
  { label: "Non-crop revenue", value: "REVENUE" },
];

/** All filters of the list. It hears of them when they are applied. */
export const AgreementFilterModal = ({ agreements, ...window }: AgreementFilterModalProps) => (
  <ListFilterModal {...window} title="Filter agreements">
    {(choices, choose) => {
      // Uses the same rule as the list, so fields that occur only in expired agreements are not
      // offered until those are included. A field on several agreements is offered once, by its
      // id.
      const offered = choices.includeExpired ? agreements : getCurrentAgreements(agreements);
      // Terms are offered when there is a lease among these agreements and the types are empty or
      // include "LEASE". Terms chosen before they were hidden stay in the choices, but they only
      // ever test leases.
      const hasLeases = offered.some(({ agreementType }) => agreementType === "LEASE");
      // Choosing a term while no type is chosen also sets the type to ["LEASE"]. The term filter
      // lets loans and revenues pass, so without this they would remain in the list beside the
      // matching leases.
      const { type } = choices;
      return (
        <>
          <FilterOrder
            onChange={(sortCriteria) => choose({ sortCriteria })}
            options={sortOptions}
            value={choices.sortCriteria}
          />
          <FilterTags
            id="type"
            label="Type"
            onChange={(chosen) => choose({ type: chosen })}
            options={types}
            value={type}
          />
          <ClearAllFormGroup label="Fields" onClear={() => choose({ fields: [] })}>
            <Chooser
              formatOptionLabel={({ acreage, name }, { context }) =>
                context === "value" ? `${name} · ${writeDecimals(acreage, 2)} ac` : name
              }
              getOptionLabel={({ name }) => name}
              getOptionValue={({ id }) => String(id)}
              isClearable={false}
              isMulti
              onChange={(fields) => choose({ fields })}
              options={uniqBy(
                offered.flatMap(({ fields }) => fields),
                "id",
              )}
              placeholder="Select field"
              value={choices.fields}
            />
          </ClearAllFormGroup>
          <FilterDates dates={choices} onChange={choose} />
          {hasLeases && (!type.length || type.includes("LEASE")) && (
            <FilterTags
              id="terms"
              label="Terms"
              onChange={(terms) => choose({ terms, type: type.length ? type : ["LEASE"] })}
              options={leaseTermTypes}
              value={choices.terms}
            />
          )}
          <Checkbox
            checked={choices.includeExpired}
            label="Include expired agreements"
            onChange={({ target }) => choose({ includeExpired: target.checked })}
          />
        </>
      );
    }}
  </ListFilterModal>
);
