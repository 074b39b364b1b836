import { Button, type ButtonProps } from "./Button";

type CancelButtonProps = Omit<ButtonProps, "color" | "hollow" | "link" | "type">;

/** Gives up a form or a question. It looks the same in all of them. */
export const CancelButton = ({ children = "Cancel", ...props }: CancelButtonProps) => (
  <Button {...props} color="secondary">
    {children}
  </Button>
);
