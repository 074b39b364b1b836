/*
 * Shows a contract's facts in two halves side by side, read-only, with a button for those who may
 * change them. It is what an open row draws in its "details" view. The button only calls `onEdit`;
 * the row then puts the form in place of all this.
 */
import type { MinimalCashContractFragment } from "@/collection/graphql/generated";
import { ContractStatusCopy } from "@/components/copy";
import { Button } from "@/components/ro-ru/button";
import { GreyColors } from "@/components/ro-ru/colors";
import { Spacing } from "@/components/ro-ru/constants";
import { kitStyleSheet } from "@/components/ro-ru/styles/kitStyleSheet";
import { GrainFacts, SaleFacts } from "../cells/ContractFacts";
import { ContractStatus } from "../cells/ContractStatus";
import { useContractPermissions } from "../list-state/useContractPermissions";

interface ContractDetailsProps {
  contract: MinimalCashContractFragment;
  onEdit: () => void;
}

/**
 * The basis of 0 makes the halves equally wide whatever they hold, and `minWidth: 0` lets them
 * shrink below their longest word. The doubled `&&` outweighs the border colour that the facts
 * bring along.
 */
const styles = kitStyleSheet.create({
  // Only one half has a heading, and the rows of both stand beside each other.
  halves: { display: "flex", alignItems: "flex-end", gap: Spacing.xxlarge },
  half: { flex: "1 1 0", minWidth: 0, "&& > div": { borderColor: GreyColors.smoke80 } },
  heading: { margin: `0 0 ${Spacing.xsmall}`, textTransform: "uppercase" },
  edit: { marginTop: Spacing.regular, textAlign: "right" },
});
const { css } = kitStyleSheet;

/**
 * `ongoing` goes with the status OPEN, `complete` with each other one. The text is handed to
 * `GrainFacts` as the help for the price.
 */
const pricingTips = {
  ongoing: "The pricing for the contract is ongoing. Displayed is the current market value.",
  complete: "Pricing is complete. Displayed is the final cash cash price for the contract.",
};

/** All that is known of a contract beside its lines. */
export const ContractDetails = ({ contract, onEdit }: ContractDetailsProps) => {
  // A function, which has to be called: the bare name is always truthy and would show the button
  // to everybody.
  const { canWrite } = useContractPermissions();
  const { contractStatus } = contract;
  return (
    <>
      <div className={css(styles.halves)}>
        <div className={css(styles.half)}>
          <h4 className={css(styles.heading)}>Details</h4>
          <SaleFacts
            contract={contract}
            status={
              <ContractStatus>
                <ContractStatusCopy status={contractStatus} />
              </ContractStatus>
            }
          />
        </div>
        <div className={css(styles.half)}>
          <GrainFacts
            contract={contract}
            priceHelp={contractStatus === "OPEN" ? pricingTips.ongoing : pricingTips.complete}
          />
        </div>
      </div>
      {canWrite() && (
        <div className={css(styles.edit)}>
          <Button color="primary" hollow onClick={onEdit}>
            Edit Details
          </Button>
        </div>
      )}
    </>
  );
};
