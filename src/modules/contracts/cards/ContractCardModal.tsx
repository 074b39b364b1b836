/*
 * Gathers the details, price lines, scale tickets and notes of one contract in a window. The
 * contract comes from the caller, and only the price lines are read here, by its id; `ReadingView`
 * wraps just their section, so the rest doesn't depend on that reading. Editing the details is
 * handed up through `onEdit`.
 */
import { getPricelines } from "@/collection/graphql/contracts";
import type { MinimalCashContractFragment } from "@/collection/graphql/generated";
import { useReading } from "@/collection/graphql/useReading";
import { ContractStatusCopy } from "@/components/copy";
import { Button } from "@/components/ro-ru/button";
import { Mixins, Spacing } from "@/components/ro-ru/constants";
import { ReadingView } from "@/components/ro-ru/feedback";
import { CloseX } from "@/components/ro-ru/icon";
import { Modal, ModalBody, ModalHeader, ModalTitle } from "@/components/ro-ru/modal";
import { kitStyleSheet } from "@/components/ro-ru/styles/kitStyleSheet";
import { NotesArea } from "../actions/NotesArea";
import { GrainFacts, SaleFacts } from "../cells/ContractFacts";
import { PartnerLogo } from "../cells/PartnerLogo";
import { AddPricingAndDeliveryButton } from "../lines/AddPricingAndDeliveryButton";
import { PricingAndDeliverySubCard } from "../lines/PricingAndDeliverySubCard";
import { ScaleTickets } from "../lines/ScaleTickets";
import { useContractPermissions } from "../list-state/useContractPermissions";

interface ContractCardModalProps {
  contract: MinimalCashContractFragment;
  onClose: () => void;
  /**
   * Doesn't close this window: the button calls `onEdit` alone, and in the mobile list the form
   * then opens while this window stays mounted.
   */
  onEdit: () => void;
}

/**
 * `minWidth: 0` lets the header shrink below the width of its text. Without it a long contract
 * number couldn't be cut off and would push against the close button.
 */
const styles = kitStyleSheet.create({
  header: { display: "flex", alignItems: "center", gap: Spacing.xsmall, minWidth: 0 },
  title: { ...Mixins.cutOff, marginRight: 0 },
  body: { display: "flex", flexDirection: "column", gap: Spacing.regular },
  heading: { margin: 0 },
  right: { textAlign: "right" },
});

/** All that is known of a contract, on a phone. */
export const ContractCardModal = ({ contract, onClose, onEdit }: ContractCardModalProps) => {
  // Decides here about the edit button only; `NotesArea` asks for the permission itself.
  const { canWrite } = useContractPermissions();
  // Begins when the window mounts, which the card does on opening, so the lines are asked for by
  // opened contract and not by listed one.
  const lines = useReading(getPricelines, { variables: { id: contract.id } });
  const { css } = kitStyleSheet;
  // The answer has a field with the same name as the imported query, so it is renamed to
  // `pricelines` to keep the two apart. An empty list puts nothing between the heading and the
  // button for adding.
  return (
    <Modal width={600}>
      <ModalHeader>
        <div className={css(styles.header)}>
          <ModalTitle style={styles.title}>Contract {contract.contractNumber}</ModalTitle>
          <PartnerLogo contract={contract} />
        </div>
        <CloseX onClick={onClose} />
      </ModalHeader>
      <ModalBody>
        <div className={css(styles.body)}>
          <h3 className={css(styles.heading)}>Breakdown</h3>
          <div>
            <h4 className={css(styles.heading)}>DETAILS</h4>
            <SaleFacts
              contract={contract}
              status={<ContractStatusCopy status={contract.contractStatus} />}
            />
            <GrainFacts contract={contract} />
          </div>
          {canWrite() && (
            <div className={css(styles.right)}>
              <Button color="primary" hollow onClick={onEdit}>
                Edit Details
              </Button>
            </div>
          )}
          <h3 className={css(styles.heading)}>{"Pricing & Delivery"}</h3>
          <ReadingView of={lines} subject="Its prices">
            {({ getPricelines: pricelines }) =>
              pricelines.map((priceline) => (
                <PricingAndDeliverySubCard
                  key={priceline.id}
                  contract={contract}
                  priceline={priceline}
                />
              ))
            }
          </ReadingView>
          <div className={css(styles.right)}>
            <AddPricingAndDeliveryButton contract={contract} />
          </div>
          <ScaleTickets contract={contract} />
          <NotesArea contract={contract} />
        </div>
      </ModalBody>
    </Modal>
  );
};
