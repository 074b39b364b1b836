import { Borders, Spacing } from "@/components/ro-ru/constants";
import { kitStyleSheet } from "@/components/ro-ru/styles/kitStyleSheet";
import { ModalPart, type ModalPartProps } from "./ModalPart";

const { header } = kitStyleSheet.create({
  header: {
    position: "relative",
    display: "flex",
    justifyContent: "space-between",
    padding: Spacing.large,
    borderBottom: Borders.regular,
    lineHeight: 1,
  },
});

/** The head of a modal: its title at the left, its close cross at the right. */
export const ModalHeader = (props: ModalPartProps) => <ModalPart {...props} look={header} />;
