/*
 * Draws a cell for each entry of the icon manifest, with the icon above its name. A click on a
 * cell passes that name to a helper which writes it to the clipboard. The component keeps no state
 * of its own.
 */
import { clickable } from "@/components/ro-ru/clickable";
import { GreyColors } from "@/components/ro-ru/colors";
import { BorderRadius, Borders, Spacing } from "@/components/ro-ru/constants";
import { IconContainer, IconManifest } from "@/components/ro-ru/icon";
import { Tooltip } from "@/components/ro-ru/popover";
import { kitStyleSheet } from "@/components/ro-ru/styles/kitStyleSheet";
import { Section } from "./Section";

const styles = kitStyleSheet.create({
  grid: {
    display: "grid",
    gap: 10,
    gridTemplateColumns: "repeat(auto-fill, minmax(150px, 1fr))",
  },
  cell: {
    border: Borders.regular,
    borderRadius: BorderRadius.medium,
    cursor: "pointer",
    padding: Spacing.small,
    textAlign: "center",
    ":hover": { backgroundColor: GreyColors.smoke97 },
  },
  name: { fontFamily: "monospace", fontSize: 11 },
});

const { css } = kitStyleSheet;

const copy = async (name: string) => {
  // The await has to stand inside the try: if the promise were returned instead, a refusal would
  // pass by the catch and end as an unhandled rejection. Where the browser offers no clipboard
  // object, as on pages outside a secure context, the TypeError ends in the catch too.
  try {
    await navigator.clipboard.writeText(name);
  } catch {
    // The browser asks for the right by itself. If it is refused, the clipboard stays as it is.
  }
};

/** All icons of the kit. A click copies the name. */
export const IconDemo = () => (
  <Section title="Icons">
    <div className={css(styles.grid)}>
      {IconManifest.map((icon) => (
        <div key={icon} {...clickable(() => copy(icon))} className={css(styles.cell)}>
          <Tooltip message="Click to copy">
            <IconContainer icon={icon} size="xxlarge" />
          </Tooltip>
          <div className={css(styles.name)}>{icon}</div>
        </div>
      ))}
    </div>
  </Section>
);
