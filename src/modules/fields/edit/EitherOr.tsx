import { GroupedButtons } from "@/components/ro-ru/button";
import { FormGroup } from "@/components/ro-ru/form";

interface EitherOrProps {
  label: string;
  /** What the button for "yes" says, and the one for "no". */
  yes: string;
  no: string;
  value: boolean;
  onChange: (value: boolean) => void;
}

/** A question with two answers. */
export const EitherOr = ({ label, yes, no, value, onChange }: EitherOrProps) => (
  <FormGroup aria-label={label} label={label} role="group">
    <GroupedButtons
      borderless
      onClick={({ id }) => onChange(id === "yes")}
      options={[
        { id: "yes", label: yes },
        { id: "no", label: no },
      ]}
      selected={{ id: value ? "yes" : "no" }}
      // The buttons bring a margin for a second row, which these two never need.
      style={{ margin: "-0.25rem 0" }}
    />
  </FormGroup>
);
