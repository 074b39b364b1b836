/*
 * Edits a copy of a group's name and hands it to `onSave` together with the change from
 * `useChange`. The form doesn't close itself after saving: FieldGroup removes it once the update
 * has succeeded, so a rejected save leaves the form in place.
 */
import { type KeyboardEvent, useState } from "react";
import { Button, CancelButton } from "@/components/ro-ru/button";
import { Input } from "@/components/ro-ru/input";
import { Cluster } from "@/components/ro-ru/page";
import { kitStyleSheet } from "@/components/ro-ru/styles/kitStyleSheet";
import { phone } from "@/components/ro-ru/styles/mediaQueries";
import { useAsyncFn } from "@/hooks/useAsyncFn";
import { useChange } from "@/hooks/useChange";
import type { Change } from "@/lib/saving";

interface GroupNameFormProps {
  name: string;
  onCancel: () => void;
  /** Rejects when the name could not be saved. */
  onSave: (name: string, change: Change) => Promise<void>;
}

const { form } = kitStyleSheet.create({
  // A phone has no room for more than the name in a line.
  form: { [phone]: { flexWrap: "wrap", "> :first-child": { flexBasis: "100%" } } },
});

/** Renames a group in the place of its title. */
export const GroupNameForm = ({ name, onCancel, onSave }: GroupNameFormProps) => {
  const [text, setText] = useState(name);
  const { change, giveUp } = useChange();
  const [{ loading }, save] = useAsyncFn(() => onSave(text, change), [change, onSave, text]);
  // A name of nothing but spaces can't be saved. The trimming serves this test alone; `onSave`
  // gets the text as typed.
  const isDisabled = loading || !text.trim();

  const cancel = () => {
    // Gives the change up first, as `onCancel` takes the form away.
    giveUp();
    onCancel();
  };
  const answerKey = ({ key }: KeyboardEvent) => {
    // Enter bypasses the Save button, so the button's condition is checked again here.
    if (key === "Enter" && !isDisabled) save();
    if (key === "Escape") cancel();
  };

  return (
    <Cluster as="span" className={kitStyleSheet.css(form)} space="0.5rem">
      <Input
        id="name"
        aria-label="Group name"
        autoSelect
        disabled={loading}
        value={text}
        onChange={(event) => setText(event.target.value)}
        onKeyDown={answerKey}
      />
      <Button color="primary" disabled={isDisabled} onClick={save}>
        Save
      </Button>
      <CancelButton onClick={cancel} />
    </Cluster>
  );
};
