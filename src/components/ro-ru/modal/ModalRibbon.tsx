import { ModalPart, type ModalPartProps } from "./ModalPart";

const plain = {};

/** A strip across the whole modal, in the caller's own look. */
export const ModalRibbon = (props: ModalPartProps) => <ModalPart {...props} look={plain} />;
