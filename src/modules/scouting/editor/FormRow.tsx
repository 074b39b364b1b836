import type { ComponentProps, ReactNode } from "react";
import { FormGroup } from "@/components/ro-ru/form";
import { ControlGroup } from "@/components/ui/form";

interface FormRowProps {
  /** Picks the icon. The control has it for its id. */
  label: ComponentProps<typeof ControlGroup>["label"];
  error?: string;
  children: ReactNode;
}

const row = { marginBottom: 0 };

/** A row of the note's form: an icon, the control, and below it what is wrong. */
export const FormRow = ({ children, error, label }: FormRowProps) => (
  <ControlGroup label={label}>
    <FormGroup error={error} style={row}>
      {children}
    </FormGroup>
  </ControlGroup>
);
