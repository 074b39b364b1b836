import { Borders, Spacing } from "@/components/ro-ru/constants";
import { kitStyleSheet } from "@/components/ro-ru/styles/kitStyleSheet";
import { ModalPart, type ModalPartProps } from "./ModalPart";

const { section } = kitStyleSheet.create({
  section: { padding: `0 ${Spacing.large}`, borderBottom: Borders.regular },
});

/** A section without space above and below, for content that brings its own. */
export const ModalSection = (props: ModalPartProps) => <ModalPart {...props} look={section} />;
