/*
 * Frames a list of futures or options contracts: a header on top, and below it a loading sign, the
 * table or an invitation to add. The caller owns the reading and the status; this component
 * reports a new status through onStatusChange and gets both back as props. The table itself comes
 * from the children function, which also receives the way to a contract's edit page.
 */
import type { ReactNode } from "react";
import type { ContractStatus, MarketedCropFragment } from "@/collection/graphql/generated";
import type { Reading } from "@/collection/graphql/useReading";
import { Spacing } from "@/components/ro-ru/constants";
import { LoadingWrapper, ReadingView } from "@/components/ro-ru/feedback";
import { kitStyleSheet } from "@/components/ro-ru/styles/kitStyleSheet";
import { usePermissions } from "@/hooks";
import { addressOf } from "@/lib/addressOf";
import { History } from "@/lib/history";
import { titleize } from "@/lib/marketing-format";
import { ContractsTableHeader } from "./ContractsTableHeader";
import { NoContracts } from "./NoContracts";

/**
 * Handed to the children function as its second argument, so that the tables needn't know how
 * addresses are built.
 */
interface ContractPages {
  onEdit: (contract: { id: number }) => void;
}

/**
 * Data is whatever the query returns, as long as contractData has a list. The children function is
 * called only when contractData is there and its list isn't empty, hence the NonNullable.
 */
interface ContractsSectionProps<
  Data extends { contractData: { contracts: readonly unknown[] } | null },
> {
  /** Draws the table. */
  children: (data: NonNullable<Data["contractData"]>, pages: ContractPages) => ReactNode;
  /**
   * Used as a key of productionStats, as a part of the address and in the texts, so these
   * spellings have to agree in all three.
   */
  kind: "futures" | "options";
  marketedCrop: MarketedCropFragment;
  onStatusChange: (status: ContractStatus) => void;
  reading: Reading<Data>;
  status: ContractStatus;
}

const { section } = kitStyleSheet.create({
  section: { display: "flex", flexDirection: "column", gap: Spacing.regular },
});

/** The crop's contracts of one kind, open or closed ones. */
export const ContractsSection = <
  Data extends { contractData: { contracts: readonly unknown[] } | null },
>({
  children,
  kind,
  marketedCrop: { allowsSpeculativeContracts, id, productionStats, year },
  onStatusChange,
  reading,
  status,
}: ContractsSectionProps<Data>) => {
  // For futures, "new" leads to "futures/new" under the crop's contracts, and contract 42 to
  // "futures/42/edit".
  const open = (page: string) =>
    History.navigate(addressOf.marketedCropContracts(year, id, `${kind}/${page}`), {
      trigger: true,
    });
  // The hook has to stay left of the &&. On the right it would be skipped for crops that take no
  // contracts, and React needs the same hooks on each render.
  const canAdd = usePermissions().canWrite("contracts") && allowsSpeculativeContracts;
  // Undefined, not an idle function: the header and the empty panel both hide their button when it
  // is missing.
  const onAdd = canAdd ? () => open("new") : undefined;
  // Doesn't depend on canAdd, so contracts that a crop already has can still be opened when it
  // takes no new ones.
  const onEdit = (contract: { id: number }) => open(`${contract.id}/edit`);
  return (
    <section className={kitStyleSheet.css(section)}>
      <ContractsTableHeader
        onAdd={onAdd}
        onStatusChange={onStatusChange}
        productionStats={productionStats[kind]}
        status={status}
        title={`${titleize(kind)} Contracts`}
      />
      {/* Open contracts would stand in the columns of closed ones. */}
      {reading.isChanging ? (
        <LoadingWrapper />
      ) : (
        <ReadingView of={reading} subject={`Your ${kind} contracts`}>
          {({ contractData }) =>
            contractData?.contracts.length ? (
              children(contractData, { onEdit })
            ) : (
              <NoContracts kind={kind} onAdd={onAdd} />
            )
          }
        </ReadingView>
      )}
    </section>
  );
};
