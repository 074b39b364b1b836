/*
 * Puts a heading, a body and controls into a `Modal`, each in its own section with its own
 * spacing. A section whose prop is empty is left out whole, padding included. The dialog keeps no
 * open state: releasing Escape merely calls `onClose`, and the caller must then stop drawing it.
 */
import type { ReactNode } from "react";
import { Spacing, Typography } from "@/components/ro-ru/constants";
import { Modal } from "./Modal";
import { ModalBody } from "./ModalBody";
import { ModalFooter } from "./ModalFooter";
import { ModalHeader } from "./ModalHeader";
import { ModalTitle } from "./ModalTitle";
import { useEscapeRelease } from "./useEscapeRelease";

const headerStyle = { paddingBottom: Spacing.xsmall, borderBottom: "none" };
const titleStyle = { lineHeight: 1.4 };
/**
 * Set against the look of `ModalBody`, which has a minimum height of 100 pixels in rem and a line
 * below.
 */
const bodyStyle = {
  minHeight: Spacing.regular,
  paddingTop: 0,
  paddingBottom: 0,
  borderBottom: "none",
  color: Typography.colors.secondary,
  fontSize: Typography.sizes.lg,
  lineHeight: 1.375,
};
const footerStyle = { paddingTop: Spacing.regular };

type DialogProps = {
  dialogHeading?: ReactNode;
  dialogBody?: ReactNode;
  dialogControls?: ReactNode;
  /** Called when the Escape key is released. */
  onClose?: () => void;
};

/** A short question or message with its controls. */
export const Dialog = ({ dialogHeading, dialogBody, dialogControls, onClose }: DialogProps) => {
  // Called without a condition, as hooks must be, even when `onClose` is missing.
  useEscapeRelease(onClose);
  return (
    <Modal>
      {dialogHeading && (
        <ModalHeader style={headerStyle}>
          <ModalTitle style={titleStyle}>{dialogHeading}</ModalTitle>
        </ModalHeader>
      )}
      {dialogBody && <ModalBody style={bodyStyle}>{dialogBody}</ModalBody>}
      {dialogControls && <ModalFooter style={footerStyle}>{dialogControls}</ModalFooter>}
    </Modal>
  );
};
