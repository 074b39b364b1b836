/*
 * Fills the whole screen with a report on a newly added field: a greeting, the rainfall chart, the
 * soil and crop cards, and a way on to the fields. Each card loads its own data from the id or
 * geometry passed down, so one can fail or retry without holding up the others. Showing the report
 * also marks the user's onboarding as done.
 */
import { useEffect, useEffectEvent } from "react";
import { marketingClient, wrapWithProvider } from "@/collection/graphql/clients";
import type { BasicFieldFragment } from "@/collection/graphql/generated";
import { useUserConfig } from "@/collection/graphql/userConfig";
import { Button } from "@/components/ro-ru/button";
import { GreyColors, UIColors } from "@/components/ro-ru/colors";
import { Borders, Spacing, Typography } from "@/components/ro-ru/constants";
import { SalesPhoneLink, SupportEmailLink } from "@/components/ro-ru/contact";
import { Fullscreen } from "@/components/ro-ru/fullscreen";
import { Logo } from "@/components/ro-ru/logo";
import { kitStyleSheet } from "@/components/ro-ru/styles/kitStyleSheet";
import { CropHistoryCard } from "./CropHistoryCard";
import { RainfallTrendChart } from "./RainfallTrendChart";
import { SoilMapCard } from "./SoilMapCard";

type NewField = Pick<BasicFieldFragment, "geometry" | "id" | "name">;

/**
 * The greeting may break anywhere, as a field name can be one long word. The two cards of a pair
 * stand below each other until the window is 60em wide, and their minimum width of 0 lets them
 * shrink below the width of their content.
 */
const styles = kitStyleSheet.create({
  sheet: {
    background: `linear-gradient(${UIColors.white}, ${GreyColors.smoke98})`,
    padding: `${Spacing.regular} ${Spacing.regular} ${Spacing.xxxlarge}`,
  },
  header: { borderBottom: Borders.regular, paddingBottom: Spacing.regular },
  report: { display: "grid", gap: Spacing.large, margin: "0 auto", maxWidth: "72.5rem" },
  banner: {
    fontSize: Typography.sizes.lg,
    margin: `${Spacing.xxlarge} auto ${Spacing.xsmall}`,
    maxWidth: "44rem",
    textAlign: "center",
  },
  greeting: {
    fontSize: Typography.sizes.xl,
    lineHeight: 1.5,
    margin: 0,
    overflowWrap: "anywhere",
    textWrap: "balance",
    "::after": {
      borderBottom: Borders.dark,
      content: '""',
      display: "block",
      margin: `${Spacing.large} auto 0`,
      width: "40%",
    },
  },
  pair: {
    display: "grid",
    gap: Spacing.large,
    "> *": { minWidth: 0 },
    "@media (min-width: 60em)": { gridTemplateColumns: "1fr 1fr" },
  },
  next: { fontSize: Typography.sizes.xl, margin: `0 0 ${Spacing.large}` },
  help: { margin: `${Spacing.large} 0 0`, "& a": { whiteSpace: "nowrap" } },
});

/** What is known already of the first field that a farm has added. */
const FirstFieldReport = ({ field: { geometry, id, name } }: { field: NewField }) => {
  const config = useUserConfig();
  // An effect event sees the current config without being a dependency, so the effect below can
  // keep its empty list and still read fresh values.
  const remember = useEffectEvent(() => {
    // With one argument config reads a value, with two it saves one. A user who has the mark
    // already causes no request.
    if (!config("didOnboarding")) config("didOnboarding", true);
  });
  // It is saved once, as a failed save takes the value back, and would start the next one.
  useEffect(() => remember(), []);

  const { css } = kitStyleSheet;
  return (
    <Fullscreen className={css(styles.sheet)}>
      <header className={css(styles.header)}>
        <Logo size="sm" />
      </header>
      <div className={css(styles.report)}>
        <div className={css(styles.banner)}>
          <h1 className={css(styles.greeting)}>
            Great job adding "{name}" as your first field. Check out some of the information
            Graindel Zuvu has for this field below.
          </h1>
        </div>
        <RainfallTrendChart fieldId={id} title="Rainfall history" />
        {geometry && (
          <div className={css(styles.pair)}>
            <SoilMapCard fieldId={id} geometry={geometry} />
            <CropHistoryCard geometry={geometry} />
          </div>
        )}
        <div className={css(styles.banner)}>
          <h2 className={css(styles.next)}>See what else you can do with Graindel Zuvu</h2>
          <Button color="primary" route="fields" size="lg" trigger>
            Go to Fields
          </Button>
          <p className={css(styles.help)}>
            Have questions? You can reach us at <SalesPhoneLink /> or <SupportEmailLink />.
          </p>
        </div>
      </div>
    </Fullscreen>
  );
};

/**
 * Pages get the wrapped component, so the hooks of the report and of its cards run beneath the
 * provider for this client.
 */
export const OnboardingDashboard = wrapWithProvider(FirstFieldReport, marketingClient);
