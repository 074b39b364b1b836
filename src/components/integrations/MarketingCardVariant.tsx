/*
 * Stacks a row of icon and text above the connect button, for the surrounding card to frame. The
 * advisor configuration picks the text: an enabled program is named along with the request to
 * finish the account, otherwise a short offer to import contracts appears. The link to learn more
 * ends the same paragraph in both cases.
 */
import { useZuvuAdvisorConfig } from "@/collection/graphql/advisor";
import { Spacing, Typography } from "@/components/ro-ru/constants";
import { Link } from "@/components/ro-ru/link";
import { kitStyleSheet } from "@/components/ro-ru/styles/kitStyleSheet";
import { contactSettings } from "@/lib/settings";
import { GraindelConnectButton } from "./GraindelConnectButton";

/**
 * Aligning to the start keeps the button at its own width instead of stretching it across the
 * card. The heading's margin leaves a gap below it and none on the other sides.
 */
const styles = kitStyleSheet.create({
  card: {
    display: "flex",
    flexDirection: "column",
    alignItems: "flex-start",
    gap: Spacing.regular,
  },
  row: { display: "flex", alignItems: "center", gap: Spacing.large },
  heading: { margin: `0 0 ${Spacing.xsmall}`, fontSize: Typography.sizes.xl },
  copy: { margin: 0, lineHeight: 1.4 },
});

/** The offer to connect, as a card below the farm's marketed crops. */
export const MarketingCardVariant = () => {
  // `data` is read without a check, so it has to be there while the configuration is still
  // loading.
  const { isEnabled, programName } = useZuvuAdvisorConfig().data;
  const { css } = kitStyleSheet;
  return (
    <div className={css(styles.card)}>
      <div className={css(styles.row)}>
        <img alt="Graindel Logo" src="/images/layout/graindel-logo-icon.svg" width={80} />
        <div>
          <h3 className={css(styles.heading)}>Reduce your manual data entry</h3>
          <p className={css(styles.copy)}>
            {isEnabled
              ? `Connect now to finish setting up your ${programName} Graindel Zuvu account. Connecting will automatically import your contracts from buyers in the Graindel Network and keep your Marketing up-to-date.`
              : "Import your contracts from grain buyers in the Graindel network."}{" "}
            <Link href={contactSettings.grainNetworkUrl}>Learn more</Link>
          </p>
        </div>
      </div>
      <GraindelConnectButton color="primary" source="MarketingCard">
        Import your grain contracts
      </GraindelConnectButton>
    </div>
  );
};
