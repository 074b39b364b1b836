/*
 * Names the field just stored and offers two ways on. "Done for now" is a link to the field list,
 * so no callback runs; "Add another field" calls `onAddAnother`, upon which `FieldAdd` drops the
 * added field, and this modal with it, and has the map cleared.
 */
import { Button } from "@/components/ro-ru/button";
import { Spacing, Typography } from "@/components/ro-ru/constants";
import { Modal, ModalBody, ModalFooter, ModalHeader, ModalTitle } from "@/components/ro-ru/modal";
import { kitStyleSheet } from "@/components/ro-ru/styles/kitStyleSheet";

interface FieldAddedModalProps {
  name: string;
  onAddAnother: () => void;
}

/**
 * A long name without spaces may break at any letter, and the buttons wrap where the row is too
 * narrow.
 */
const styles = kitStyleSheet.create({
  text: { fontSize: Typography.sizes.lg, margin: 0, overflowWrap: "anywhere" },
  actions: {
    alignItems: "center",
    display: "flex",
    flexWrap: "wrap",
    gap: Spacing.large,
    justifyContent: "flex-end",
  },
});

/** Tells that a field is stored, and asks how to go on. */
export const FieldAddedModal = ({ name, onAddAnother }: FieldAddedModalProps) => {
  const { css } = kitStyleSheet;
  return (
    <Modal>
      <ModalHeader>
        <ModalTitle>Field added</ModalTitle>
      </ModalHeader>
      <ModalBody>
        <p className={css(styles.text)}>You've successfully added the field "{name}"</p>
      </ModalBody>
      <ModalFooter>
        <div className={css(styles.actions)}>
          <Button color="primary" href="/#fields" link size="lg">
            Done for now
          </Button>
          <Button color="primary" onClick={onAddAnother} size="lg">
            Add another field
          </Button>
        </div>
      </ModalFooter>
    </Modal>
  );
};
