/*
 * Draws the button for logging a purchase, in the default colour and regular size unless told
 * otherwise, and calls back without the click event.
 */
import { Button } from "@/components/ro-ru/button";

interface NewPurchaseButtonProps {
  onSuccessfulClick: () => void;
  large?: boolean;
  primary?: boolean;
  text?: string;
}

export const NewPurchaseButton = ({
  large = false,
  onSuccessfulClick,
  primary = false,
  text = "Log new purchase",
}: NewPurchaseButtonProps) => (
  <Button
    color={primary ? "primary" : "default"}
    onClick={() => onSuccessfulClick()}
    size={large ? "lg" : "rg"}
  >
    {text}
  </Button>
);
