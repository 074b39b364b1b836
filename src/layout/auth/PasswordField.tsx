import type { ComponentProps } from "react";
import { Button } from "@/components/ro-ru/button";
import { kitStyleSheet } from "@/components/ro-ru/styles/kitStyleSheet";
import { styles } from "./authStyles";
import { TextField } from "./TextField";

interface PasswordFieldProps extends Omit<ComponentProps<typeof TextField>, "label" | "name"> {
  /** Whether the password can't be read. */
  obfuscatePassword: boolean;
  /** Without it nothing shows or hides the password. */
  onToggle?: () => void;
}

/** The password, which can be shown while it is typed. */
export const PasswordField = ({ obfuscatePassword, onToggle, ...input }: PasswordFieldProps) => {
  const toggle = onToggle && (
    <Button
      link
      aria-label={obfuscatePassword ? "Show password" : "Hide password"}
      className={kitStyleSheet.css(styles.toggleText)}
      onClick={onToggle}
    >
      {obfuscatePassword ? "SHOW" : "HIDE"}
    </Button>
  );
  return (
    <TextField
      {...input}
      label="Password"
      name="password"
      type={obfuscatePassword ? "password" : "text"}
      // A password in plain sight is still no word to mend, nor to send to a spelling service.
      autoCapitalize="none"
      autoCorrect="off"
      spellCheck={false}
      suffix={toggle}
    />
  );
};
