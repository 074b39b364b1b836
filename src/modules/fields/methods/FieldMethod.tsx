import type { ReactNode } from "react";
import { Spacing, Typography } from "@/components/ro-ru/constants";
import { kitStyleSheet } from "@/components/ro-ru/styles/kitStyleSheet";

interface FieldMethodProps {
  /** The address of the picture. */
  picture: string;
  /** The width in pixels. */
  pictureWidth: number;
  text: string;
  /** The buttons that lead there. */
  children: ReactNode;
}

const styles = kitStyleSheet.create({
  method: {
    alignItems: "center",
    display: "flex",
    flex: "1 1 0",
    flexDirection: "column",
    gap: Spacing.regular,
    minWidth: 0,
    textAlign: "center",
  },
  picture: { alignItems: "center", display: "flex", height: 75 },
  text: {
    flex: 1,
    fontSize: Typography.sizes.rg,
    lineHeight: 1.5,
    margin: 0,
    overflowWrap: "anywhere",
  },
  actions: {
    alignContent: "center",
    display: "grid",
    gap: Spacing.xsmall,
    // A lone link stands in line with the buttons beside it.
    minHeight: "3.125rem",
    width: "100%",
  },
});

/** One way to add fields. */
export const FieldMethod = ({ picture, pictureWidth, text, children }: FieldMethodProps) => {
  const { css } = kitStyleSheet;
  return (
    <div className={css(styles.method)}>
      <div className={css(styles.picture)}>
        <img alt="" src={picture} width={pictureWidth} />
      </div>
      <p className={css(styles.text)}>{text}</p>
      <div className={css(styles.actions)}>{children}</div>
    </div>
  );
};
