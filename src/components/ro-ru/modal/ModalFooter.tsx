import { Spacing } from "@/components/ro-ru/constants";
import { kitStyleSheet } from "@/components/ro-ru/styles/kitStyleSheet";
import { ModalPart, type ModalPartProps } from "./ModalPart";

const { footer } = kitStyleSheet.create({
  footer: { padding: Spacing.large, textAlign: "right" },
});

/** The foot of a modal, as a rule with its action buttons. */
export const ModalFooter = (props: ModalPartProps) => <ModalPart {...props} look={footer} />;
