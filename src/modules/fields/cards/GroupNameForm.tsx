import { type KeyboardEvent, useState } from "react";
import { Button, CancelButton } from "@/components/ro-ru/button";
import { Input } from "@/components/ro-ru/input";
import { Cluster } from "@/components/ro-ru/page";
import { kitStyleSheet } from "@/components/ro-ru/styles/kitStyleSheet";
import { phone } from "@/components/ro-ru/styles/mediaQueries";
import { useAsyncFn } from "@/hooks/useAsyncFn";

interface GroupNameFormProps {
  name: string;
  onCancel: () => void;
  /** Rejects when the name could not be saved. */
  onSave: (name: string) => Promise<void>;
}

const { form } = kitStyleSheet.create({
  // A phone has no room for more than the name in a line.
  form: { [phone]: { flexWrap: "wrap", "> :first-child": { flexBasis: "100%" } } },
});

/** Renames a group in the place of its title. */
export const GroupNameForm = ({ name, onCancel, onSave }: GroupNameFormProps) => {
  const [text, setText] = useState(name);
  const [{ loading }, save] = useAsyncFn(() => onSave(text), [onSave, text]);
  const isDisabled = loading || !text.trim();

  const answerKey = ({ key }: KeyboardEvent) => {
    if (key === "Enter" && !isDisabled) save();
    if (key === "Escape") onCancel();
  };

  return (
    <Cluster as="span" className={kitStyleSheet.css(form)} space="0.5rem">
      <Input
        id="name"
        aria-label="Group name"
        autoSelect
        value={text}
        onChange={(event) => setText(event.target.value)}
        onKeyDown={answerKey}
      />
      <Button color="primary" disabled={isDisabled} onClick={save}>
        Save
      </Button>
      <CancelButton onClick={onCancel} />
    </Cluster>
  );
};
