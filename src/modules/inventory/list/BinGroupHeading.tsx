/*
 * Shows a group's name and description as a button that folds the group, and swaps that row for a
 * small form while the group is renamed. Groups are built from the text that each bin carries, so
 * renaming and dissolving are the same operation here: moveBins writes another text, or an empty
 * one, to the bins whose group equals the name. Whether the group is folded is the parent's state,
 * while whether it is being renamed is kept here.
 */
import { useEffect, useRef, useState } from "react";
import { Button, CancelButton, PopoverButton } from "@/components/ro-ru/button";
import { UIColors } from "@/components/ro-ru/colors";
import { Spacing, Typography } from "@/components/ro-ru/constants";
import { Form } from "@/components/ro-ru/form";
import { Input } from "@/components/ro-ru/input";
import { kitStyleSheet } from "@/components/ro-ru/styles/kitStyleSheet";
import { useBoolean, usePermissions } from "@/hooks";
import { confirm } from "@/ui/dialogs";
import { useGroupChanges } from "./useGroupChanges";

interface BinGroupHeadingProps {
  /** Empty for the bins without a group. */
  name: string;
  /** How many bins it has, and what they hold. */
  description: string;
  isCollapsed: boolean;
  onToggle: () => void;
}

const { css } = kitStyleSheet;

/**
 * The toggle may shrink below the width of its text and break long words, so a long group name
 * wraps inside it and leaves room for the menu button in the same row.
 */
const styles = kitStyleSheet.create({
  row: {
    alignItems: "center",
    display: "flex",
    flexWrap: "wrap",
    gap: Spacing.xsmall,
    marginBottom: Spacing.regular,
  },
  toggle: {
    background: "none",
    border: 0,
    cursor: "pointer",
    flex: 1,
    minWidth: 0,
    overflowWrap: "anywhere",
    padding: 0,
    textAlign: "left",
  },
  name: { fontSize: Typography.sizes.lg, lineHeight: 1.4, margin: 0 },
  option: { ":not(:last-child)": { marginBottom: Spacing.regular } },
  description: { color: UIColors.quiet, fontSize: Typography.sizes.rg },
});

interface RenameFormProps {
  name: string;
  isBusy: boolean;
  onSave: (name: string) => void;
  onCancel: () => void;
}

/**
 * Holds the text until it is submitted. A submit while a move is under way is ignored: another
 * moveBins would replace the function behind giveUp, and cancelling could then no longer reach the
 * first move.
 */
const RenameForm = ({ name, isBusy, onSave, onCancel }: RenameFormProps) => {
  // Starts as the current name, so submitting without typing hands back that name and not an empty
  // one.
  const [typed, setTyped] = useState(name);
  const input = useRef<HTMLInputElement>(null);
  // Not every browser moves the focus to the text that it selects.
  useEffect(() => input.current?.focus(), []);
  return (
    <Form className={css(styles.row)} onSubmit={() => isBusy || onSave(typed)}>
      <Input
        aria-label="Name of the group"
        ref={input}
        autoSelect
        disabled={isBusy}
        style={{ flex: "1 1 9rem", maxWidth: "20rem" }}
        onChange={({ target }) => setTyped(target.value)}
        value={name}
      />
      <Button color="primary" disabled={isBusy} type="submit">
        Save
      </Button>
      <CancelButton onClick={onCancel} />
    </Form>
  );
};

/** Names a group of bins. Those who may can rename it, or let its bins go. */
export const BinGroupHeading = ({
  name,
  description,
  isCollapsed,
  onToggle,
}: BinGroupHeadingProps) => {
  const { canWrite } = usePermissions();
  const [isRenaming, { on: startRenaming, off: endRenaming }] = useBoolean();
  // Bound to the current name, which is how moveBins finds the bins to change.
  const { giveUp, isBusy, moveBins } = useGroupChanges(name);

  // What can't be changed stays as it was typed, for another try.
  const rename = (target: string) => moveBins(target).then(endRenaming, () => {});

  // Gives up the savings under way, if there are any, and closes the form itself, because a move
  // that rejects doesn't close it through rename.
  const cancel = () => {
    giveUp();
    endRenaming();
  };

  const dissolve = () => {
    const message = "This will remove this field group";
    // The empty target puts the bins under "Ungrouped". The rejection is swallowed because
    // moveBins has already notified the user of failed savings.
    confirm({ message, confirm: "DELETE", action: () => moveBins("") }).catch(() => {});
  };

  // The form takes the place of the whole row, so the group can't be folded or dissolved
  // meanwhile. It is mounted afresh each time, which drops text left from a cancelled attempt.
  if (isRenaming) {
    return <RenameForm isBusy={isBusy} name={name} onCancel={cancel} onSave={rename} />;
  }
  return (
    <div className={css(styles.row)}>
      <button
        type="button"
        aria-expanded={!isCollapsed}
        className={css(styles.toggle)}
        onClick={onToggle}
      >
        <h2 className={css(styles.name)}>{name || "Ungrouped"}</h2>
        <span className={css(styles.description)}>{description}</span>
      </button>
      {name && canWrite("storage") && (
        <PopoverButton
          optionRenderer={({ label, note, onSelect }) => (
            <div key={label} className={css(styles.option)}>
              <Button color="primary" link onClick={onSelect}>
                {label}
              </Button>
              {note && <div className={css(styles.description)}>{note}</div>}
            </div>
          )}
          options={[
            { label: `Rename "${name}"`, note: "", onSelect: startRenaming },
            {
              label: "Delete group",
              note: "The bins in this group will not be deleted",
              onSelect: dissolve,
            },
          ]}
        />
      )}
    </div>
  );
};
