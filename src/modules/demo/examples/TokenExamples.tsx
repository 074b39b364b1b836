/*
 * Draws the design constants as samples: lengths as bars, type sizes and weights as text, corners
 * and borders as boxes and lines. Most samples come from the entries of the constants themselves,
 * so a new spacing, size, weight or radius appears here without a change.
 */
import { ColorPalette } from "@/components/ro-ru/colors";
import { BorderRadius, Borders, Spacing, Typography } from "@/components/ro-ru/constants";
import { Cluster, Stack } from "@/components/ro-ru/page";
import { Example } from "../gallery/Example";

const { weights } = Typography;

/**
 * A spacing bar is as wide as its length while its height stays the same, so the bars compare by
 * width alone. The border names are the exception: they are listed by hand, and a new border has
 * to be added there to be seen. The constant assertion lets each name index Borders by its type.
 */
export const TokenExamples = () => (
  <>
    <Example title="Spacing">
      <Stack space={Spacing.xsmall}>
        {Object.entries(Spacing).map(([name, length]) => (
          <Cluster key={name}>
            <div
              style={{ width: length, height: Spacing.regular, background: ColorPalette.blue }}
            />
            <code>
              {name} {length}
            </code>
          </Cluster>
        ))}
      </Stack>
    </Example>
    <Example title="Type sizes">
      <Stack space={Spacing.xsmall}>
        {Object.entries(Typography.sizes).map(([name, fontSize]) => (
          <div key={name} style={{ fontSize }}>
            {name}: 42.5 acres of corn
          </div>
        ))}
      </Stack>
    </Example>
    <Example title="Weights">
      {Object.entries(weights).map(([name, fontWeight]) => (
        <div key={name} style={{ fontWeight }}>
          {name} {fontWeight}
        </div>
      ))}
    </Example>
    <Example title="Corners and borders">
      <Cluster style={{ flexWrap: "wrap" }}>
        {Object.entries(BorderRadius).map(([name, borderRadius]) => (
          <div key={name} style={{ border: Borders.dark, borderRadius, padding: Spacing.regular }}>
            {name}
          </div>
        ))}
      </Cluster>
      <Stack style={{ marginTop: Spacing.large }}>
        {(["light", "regular", "dark", "darker", "dashed", "dashedDarker"] as const).map((name) => (
          <div key={name} style={{ borderBottom: Borders[name] }}>
            {name}
          </div>
        ))}
      </Stack>
    </Example>
  </>
);
