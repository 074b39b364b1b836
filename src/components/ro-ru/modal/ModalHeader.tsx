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
    // The arms of the cross end in line with the buttons below, its middle with that of the title.
    "> svg:last-child": { flexShrink: 0, margin: "-2px -5px -2px 0" },
  },
});

/** The head of a modal: its title at the left, its close cross at the right. */
export const ModalHeader = (props: ModalPartProps) => <ModalPart {...props} look={header} />;
