/*
 * Shows the notes of a contract and, to those who may write, a button that opens their editor. The
 * editor is mounted only while the flag is set, so it starts from the contract's current notes
 * each time.
 */
import type { MinimalCashContractFragment } from "@/collection/graphql/generated";
import { Button } from "@/components/ro-ru/button";
import { GreyColors } from "@/components/ro-ru/colors";
import { BorderRadius, Spacing } from "@/components/ro-ru/constants";
import { loadModal } from "@/components/ro-ru/modal";
import { kitStyleSheet } from "@/components/ro-ru/styles/kitStyleSheet";
import { useBoolean } from "@/hooks";
import { useContractPermissions } from "../list-state/useContractPermissions";

const EditNotesModal = loadModal(async () => (await import("./EditNotesModal")).EditNotesModal);

/**
 * `pre-wrap` keeps the line breaks typed into the notes, and `anywhere` breaks a long word that
 * would otherwise run out of the box.
 */
const styles = kitStyleSheet.create({
  notes: {
    minHeight: "3.5rem",
    marginBottom: Spacing.regular,
    padding: Spacing.regular,
    backgroundColor: GreyColors.smoke97,
    borderRadius: BorderRadius.large,
    overflowWrap: "anywhere",
    whiteSpace: "pre-wrap",
  },
  edit: { textAlign: "right" },
});

/** What the farm has noted about a contract. */
export const NotesArea = ({ contract }: { contract: MinimalCashContractFragment }) => {
  const { canWrite } = useContractPermissions();
  const [isEditing, { off: close, on: open }] = useBoolean();
  const { css } = kitStyleSheet;
  // Only null or undefined notes turn into dashes. An empty string leaves the box blank, at its
  // minimum height.
  return (
    <section>
      <h3>Comments</h3>
      <div className={css(styles.notes)}>{contract.notes ?? "--"}</div>
      {canWrite() && (
        <div className={css(styles.edit)}>
          <Button color="primary" hollow onClick={open}>
            Edit
          </Button>
        </div>
      )}
      {isEditing && <EditNotesModal contract={contract} onClose={close} />}
    </section>
  );
};
