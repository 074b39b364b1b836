/*
 * Shows a spinner, a message and the ways to reach support in a `Modal` 450 pixels wide. It draws
 * no button, so it goes when the caller stops drawing it, for which Escape can ask through
 * `onClose`.
 */
import { type ReactNode, useContext } from "react";
import { UIColors } from "@/components/ro-ru/colors";
import { BorderRadius, Spacing, Typography } from "@/components/ro-ru/constants";
import { SalesPhoneLink, SupportEmailLink } from "@/components/ro-ru/contact";
import { ColorSpinner } from "@/components/ro-ru/loading";
import { kitStyleSheet } from "@/components/ro-ru/styles/kitStyleSheet";
import { Modal } from "./Modal";
import { ModalBody } from "./ModalBody";
import { modalTitleIdContext } from "./modalTitleIdContext";
import { useEscapeRelease } from "./useEscapeRelease";

/**
 * `as const` keeps `textAlign` the literal "center", where it would otherwise widen to any string.
 */
const bodyStyle = {
  minHeight: Spacing.xxxlarge,
  borderBottom: "none",
  borderRadius: BorderRadius.small,
  color: Typography.colors.secondary,
  fontSize: Typography.sizes.lg,
  lineHeight: 1.375,
  textAlign: "center",
} as const;

const { heading } = kitStyleSheet.create({
  heading: { marginTop: Spacing.large, fontSize: Typography.sizes.xl },
});

/**
 * A component of its own because the context must be read below the provider that `Modal` draws.
 * Read in `LoadingDialog` itself, it would give the value from outside the modal, and the dialog's
 * `aria-labelledby` would point at no heading.
 */
const Heading = ({ children }: { children: ReactNode }) => (
  <h1 id={useContext(modalTitleIdContext)} className={kitStyleSheet.css(heading)}>
    {children}
  </h1>
);

type LoadingDialogProps = {
  dialogMessage: ReactNode;
  /** Called when the Escape key is released. */
  onClose?: () => void;
};

/** Holds the screen while a long request runs. */
export const LoadingDialog = ({ dialogMessage, onClose }: LoadingDialogProps) => {
  useEscapeRelease(onClose);
  return (
    <Modal width={450}>
      <ModalBody style={bodyStyle}>
        <ColorSpinner color={UIColors.green} />
        <Heading>{dialogMessage}</Heading>
        <p>
          Need help? Contact our support team at <SalesPhoneLink />, or email us at:{" "}
          <SupportEmailLink />.
        </p>
      </ModalBody>
    </Modal>
  );
};
