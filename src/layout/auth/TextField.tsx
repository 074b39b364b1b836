import type { ComponentProps } from "react";
import { FormGroup } from "@/components/ro-ru/form";
import { Input } from "@/components/ro-ru/input";
import { kitStyleSheet } from "@/components/ro-ru/styles/kitStyleSheet";
import { styles } from "./authStyles";

interface TextFieldProps extends ComponentProps<typeof Input> {
  label: string;
  /** Also the input's id. */
  name: string;
  error?: string | false;
  /** Keeps a line free for the error while there is none. */
  keepMessageLine?: boolean;
}

/** A labelled input with what is wrong with it underneath. */
export const TextField = ({ label, name, error, keepMessageLine, ...input }: TextFieldProps) => {
  const messageId = `${name}-message`;
  return (
    <FormGroup label={label} inputId={name} className={error ? "error" : undefined}>
      <Input
        {...input}
        id={name}
        name={name}
        display="block"
        hasError={Boolean(error)}
        aria-describedby={error ? messageId : undefined}
      />
      {(error || keepMessageLine) && (
        <span id={messageId} className={`help-inline ${kitStyleSheet.css(styles.messageLine)}`}>
          {error}
        </span>
      )}
    </FormGroup>
  );
};
