/*
 * Shows the icons of the library, their sizes and the close cross. The first example walks through
 * the manifest, so an icon added there appears without a change here.
 */
import { UIColors } from "@/components/ro-ru/colors";
import { Spacing, Typography } from "@/components/ro-ru/constants";
import { CloseX, IconContainer, IconManifest } from "@/components/ro-ru/icon";
import { Cluster } from "@/components/ro-ru/page";
import { Example } from "../gallery/Example";

const grid = {
  display: "grid",
  gridTemplateColumns: "repeat(auto-fill, minmax(6.5rem, 1fr))",
  gap: Spacing.large,
};

/**
 * Icon names can be long words without a space, so they may break anywhere; otherwise they could
 * run out of a column that can be as narrow as 6.5rem.
 */
const cell = { textAlign: "center", overflowWrap: "anywhere" } as const;

/**
 * The icons in the size row get their green from the cluster around them, and the one without a
 * size shows the default. The crosses have empty handlers, so a click on them has no effect.
 */
export const IconExamples = () => (
  <>
    <Example title="All glyphs">
      <div style={grid}>
        {IconManifest.map((icon) => (
          <div key={icon} style={cell}>
            <IconContainer icon={icon} size="xxlarge" />
            <div style={{ fontSize: Typography.sizes.xs }}>{icon}</div>
          </div>
        ))}
      </div>
    </Example>
    <Example title="Sizes" note="An icon takes the colour of the text around it.">
      <Cluster style={{ color: UIColors.green }}>
        <IconContainer icon="fields" size="small" />
        <IconContainer icon="fields" size="regular" />
        <IconContainer icon="fields" />
        <IconContainer icon="fields" size="xxlarge" />
        <IconContainer icon="fields" size="xxxlarge" />
      </Cluster>
    </Example>
    <Example title="Close cross">
      <Cluster>
        <CloseX onClick={() => {}} />
        <CloseX color={UIColors.red} onClick={() => {}} />
      </Cluster>
    </Example>
  </>
);
