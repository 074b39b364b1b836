/*
 * Draws the colour tables of the component library as labelled samples. Plain tables of name and
 * colour go through one swatch component, while crop colours are drawn apart because each entry
 * pairs a background with a text colour. The samples are read from the tables while rendering, so
 * a colour added there appears without a change here.
 */
import {
  ColorPalette,
  CropColors,
  CropsColorPalette,
  GreyColors,
  getCropColors,
  UIColors,
} from "@/components/ro-ru/colors";
import { BorderRadius, Borders, Spacing, Typography } from "@/components/ro-ru/constants";
import { Example } from "../gallery/Example";

/**
 * Fits as many columns of at least 8rem as the width allows and shares out the rest. A place 20rem
 * wide can hold two columns but never three, which need 24rem before gaps.
 */
const grid = {
  display: "grid",
  gridTemplateColumns: "repeat(auto-fill, minmax(8rem, 1fr))",
  gap: Spacing.regular,
};

const Swatches = ({ colors }: { colors: Record<string, string> }) => (
  <div style={grid}>
    {Object.entries(colors).map(([name, background]) => (
      <div key={name}>
        <div
          style={{
            height: "3rem",
            background,
            border: Borders.light,
            borderRadius: BorderRadius.medium,
          }}
        />
        <div>{name}</div>
        <code style={{ color: UIColors.medium, fontSize: Typography.sizes.xs }}>{background}</code>
      </div>
    ))}
  </div>
);

export const ColorExamples = () => (
  <>
    <Example title="By what they say">
      <Swatches colors={UIColors} />
    </Example>
    <Example title="Greys">
      <Swatches colors={GreyColors} />
    </Example>
    <Example title="Palette">
      <Swatches colors={ColorPalette} />
    </Example>
    <Example title="Crops" note="The palette of crops, and the text that stands on each.">
      <div style={grid}>
        {Object.entries(CropColors.styles).map(([name, { background, color }]) => (
          <div
            key={name}
            style={{ background, color, padding: Spacing.small, borderRadius: BorderRadius.medium }}
          >
            {name}
          </div>
        ))}
      </div>
    </Example>
    <Example title="Shares of a crop" note="Hedged, priced and unprotected bushels.">
      <div style={grid}>
        {Object.keys(CropsColorPalette).map((color) => {
          // Neighbouring stops share a position, so the bands meet in hard edges instead of
          // blending: hedged up to 33%, priced up to 66%, unprotected beyond. The widths are fixed
          // and measure no real shares.
          const { hedged, priced, unprotected } = getCropColors({ color });
          return (
            <div key={color}>
              <div
                style={{
                  height: Spacing.regular,
                  background: `linear-gradient(90deg, ${hedged} 33%, ${priced} 33% 66%, ${unprotected} 66%)`,
                }}
              />
              {color}
            </div>
          );
        })}
      </div>
    </Example>
  </>
);
