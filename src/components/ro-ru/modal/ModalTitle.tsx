import { cx } from "@emotion/css";
import { type ComponentPropsWithRef, useContext } from "react";
import { Mixins } from "@/components/ro-ru/constants";
import { kitStyleSheet, type StyleRule } from "@/components/ro-ru/styles/kitStyleSheet";
import { modalTitleIdContext } from "./modalTitleIdContext";

const { title } = kitStyleSheet.create({
  title: {
    lineHeight: 1.2,
    // Room for the close cross. The first line begins at the top, however many there are.
    margin: "-0.1em 3em -0.1em 0",
    // A long name without blanks is broken.
    minWidth: 0,
    overflowWrap: "break-word",
  },
});

type ModalTitleProps = Omit<ComponentPropsWithRef<"h2">, "style"> & { style?: StyleRule };

export const ModalTitle = ({ className, style, children, ...props }: ModalTitleProps) => (
  <h2
    id={useContext(modalTitleIdContext)}
    {...props}
    className={cx(kitStyleSheet.css(title, Mixins.getOverrideStyles(style)), className)}
  >
    {children}
  </h2>
);
