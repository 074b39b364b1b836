/*
 * Lays out agreements as a table with one column for each aspect, and hands the same records to
 * cards where rows do not fit. Order and filtering are up to the caller. The selection is the
 * caller's too, so several tables can share one, as the grouped list does.
 */
import type { AgreementFragment } from "@/collection/graphql/generated";
import { AgreementRowSubtype } from "@/components/agreement";
import { kitStyleSheet } from "@/components/ro-ru/styles/kitStyleSheet";
import { DataTable, getSelectionColumn, markSelected } from "@/components/ro-ru/table";
import { type ImmutableSet, usePermissions } from "@/hooks";
import { addressOf } from "@/lib/addressOf";
import { History } from "@/lib/history";
import type { Agreements } from "../filters/agreementFilters";
import { AgreementCard } from "./AgreementCard";
import { getDateRange, getFormattedList, getIssuer } from "./describeAgreement";

interface AgreementTableProps {
  agreements: Agreements;
  /** The ids of the ticked ones. */
  selection: ImmutableSet<number>;
}

const styles = kitStyleSheet.create({
  // Shorter than the names that other lists begin with.
  number: { minWidth: 0 },
  whole: { maxWidth: "none" },
  wrapped: { whiteSpace: "normal" },
});

/**
 * Shared by rows and cards. The trigger makes the router show the page and not just change the
 * address.
 */
const open = ({ id }: AgreementFragment) =>
  History.navigate(addressOf.agreement(id), { trigger: true });

/** Agreements in rows, and on a phone as cards. A click opens one. */
export const AgreementTable = ({ agreements, selection }: AgreementTableProps) => {
  // Ticking serves deletion, so those who may not delete get false in place of the column of
  // checkboxes.
  const canDelete = usePermissions().canDelete("agreements");
  return (
    <DataTable
      columns={[
        canDelete && getSelectionColumn({ nameRecord: ({ id }) => `agreement ${id}`, selection }),
        {
          className: kitStyleSheet.css(styles.number),
          heading: "Number",
          draw: ({ id }) => id,
          isMain: true,
        },
        {
          heading: "Type",
          draw: (agreement) => <AgreementRowSubtype agreement={agreement} />,
          style: styles.wrapped,
        },
        { heading: "Dates", draw: getDateRange, style: styles.whole },
        {
          heading: "Fields",
          // Keeps the cell short: two fields are both named, while three become the first and "+ 2
          // more".
          draw: ({ fields }) => getFormattedList(fields.map(({ name }) => name)),
          isText: true,
        },
        { heading: "With", draw: getIssuer, isText: true },
        {
          heading: "Terms",
          draw: ({ agreementSummary }) => agreementSummary,
          style: styles.wrapped,
          type: "number",
        },
      ]}
      drawCard={(agreement) => (
        <AgreementCard agreement={agreement} onClick={() => open(agreement)} />
      )}
      getKey={({ id }) => id}
      getRowStyle={markSelected(selection)}
      onRowClick={open}
      values={agreements}
    />
  );
};
