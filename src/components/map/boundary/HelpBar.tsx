/*
 * Asks the user to zoom in or, once the map is close enough, to select a shape or choose a drawing
 * tool. One table of tools feeds both a row of buttons and, on phones, a single button with a
 * menu. Either way the choice goes out through `onDraw`, and the bar keeps no state.
 */
import { Button, type ButtonProps, DropdownButton } from "@/components/ro-ru/button";
import { Spacing, Typography } from "@/components/ro-ru/constants";
import { kitStyleSheet } from "@/components/ro-ru/styles/kitStyleSheet";
import { BottomBar } from "@/components/ui/bottom_bar";
import { useViewType } from "@/hooks";
import { CLU_ZOOM_LEVEL } from "../clus";
import type { DrawTool } from "../drawing";

interface HelpBarProps {
  /** Is that of the map. */
  zoom: number;
  /**
   * Is never given null here: the bar starts a tool but offers no way to leave one.
   */
  onDraw: (tool: DrawTool) => void;
}

interface Tool {
  text: string;
  icon: ButtonProps["icon"];
  /**
   * Doubles as the React key of its button, so a tool may stand in the list once.
   */
  tool: DrawTool;
}

/**
 * The order matters: the first entry lends the phone's button its text.
 */
const tools: readonly Tool[] = [
  { text: "Free form", icon: "drawFreeform", tool: "Polygon" },
  { text: "Draw square", icon: "drawSquare", tool: "Rectangle" },
  { text: "Draw circle", icon: "drawCircle", tool: "Circle" },
];

const styles = kitStyleSheet.create({
  bar: { textAlign: "center" },
  row: {
    alignItems: "center",
    display: "flex",
    gap: Spacing.regular,
    justifyContent: "space-between",
    minHeight: "2.5rem",
    textAlign: "left",
  },
  heading: { fontSize: Typography.sizes.lg, lineHeight: "2.5rem", margin: 0 },
  rowHeading: { fontSize: Typography.sizes.lg, margin: 0 },
  tools: { display: "flex", gap: Spacing.xsmall },
});

const ToolButtons = ({ onDraw }: Pick<HelpBarProps, "onDraw">) => (
  <div className={kitStyleSheet.css(styles.tools)}>
    {tools.map(({ text, icon, tool }) => (
      <Button key={tool} color="primary" icon={icon} onClick={() => onDraw(tool)}>
        {text}
      </Button>
    ))}
  </div>
);

/**
 * A press on the button itself starts "Polygon", a fixed value, while the text is read from
 * `tools[0]`. The two agree as long as "Free form" comes first. A choice from the menu reports its
 * own tool, so "Draw circle" gives "Circle".
 */
const ToolMenu = ({ onDraw }: Pick<HelpBarProps, "onDraw">) => (
  <DropdownButton
    buttonText={tools[0].text}
    onClick={() => onDraw("Polygon")}
    onSelect={({ tool }) => onDraw(tool)}
    options={tools}
    placement="top-end"
  />
);

/** Tells what to do on the map, and offers the tools to draw with. */
export const HelpBar = ({ zoom, onDraw }: HelpBarProps) => {
  const isPhone = useViewType() === "mobile";
  const { css } = kitStyleSheet;
  // The limit itself counts as close enough: a zoom equal to `CLU_ZOOM_LEVEL` already shows the
  // tools.
  return (
    <BottomBar className={css(styles.bar)}>
      {zoom < CLU_ZOOM_LEVEL ? (
        <h2 key="zoom" className={css(styles.heading)}>
          Zoom in to locate your field
        </h2>
      ) : (
        <div key="select" className={css(styles.row)}>
          <h2 className={css(styles.rowHeading)}>Select a shape or draw your own</h2>
          {isPhone ? <ToolMenu onDraw={onDraw} /> : <ToolButtons onDraw={onDraw} />}
        </div>
      )}
    </BottomBar>
  );
};
