/*
 * Lays out logo, text and two buttons in a row that becomes a centred column where the `narrow`
 * query matches. The text depends on the advisor configuration: when enabled it names the program
 * and asks to finish the setup, otherwise it offers to save manual data entry. "Learn More" is a
 * plain link into a new tab, while the connect button finds out its address when clicked.
 */
import { useZuvuAdvisorConfig } from "@/collection/graphql/advisor";
import { Button } from "@/components/ro-ru/button";
import { Spacing, Typography } from "@/components/ro-ru/constants";
import { kitStyleSheet } from "@/components/ro-ru/styles/kitStyleSheet";
import { narrow } from "@/components/ro-ru/styles/mediaQueries";
import { contactSettings } from "@/lib/settings";
import { GraindelConnectButton } from "./GraindelConnectButton";

/**
 * The copy grows into the free width, and the buttons keep theirs because they may not shrink. The
 * `narrow` rules replace the row's gap and add the direction.
 */
const styles = kitStyleSheet.create({
  row: {
    display: "flex",
    alignItems: "center",
    gap: Spacing.large,
    [narrow]: { flexDirection: "column", gap: Spacing.regular, textAlign: "center" },
  },
  copy: { flexGrow: 1, margin: 0, fontWeight: Typography.weights.bold, lineHeight: 1.4 },
  buttons: { display: "flex", flexShrink: 0, alignItems: "center", gap: Spacing.regular },
});

/** The offer to connect, as a line above the farm's contracts. */
export const ContractsCardVariant = () => {
  // Both values are taken out of `data` at once, so the hook must provide it from the first render
  // on.
  const { isEnabled, programName } = useZuvuAdvisorConfig().data;
  const { css } = kitStyleSheet;
  return (
    <div className={css(styles.row)}>
      <img alt="Graindel Logo" height={26} src="/images/layout/graindel-logo.svg" width={140} />
      <p className={css(styles.copy)}>
        {isEnabled
          ? `Connect now to finish setting up your ${programName} Graindel Zuvu account. Connecting will automatically import your contracts from buyers in the Graindel Network.`
          : "Reduce your manual data entry. Connect to Graindel to automatically import your contracts from grain buyers in the Graindel network."}
      </p>
      <div className={css(styles.buttons)}>
        <Button
          color="primary"
          href={contactSettings.grainNetworkUrl}
          link
          rel="noopener noreferrer"
          target="_blank"
        >
          Learn More
        </Button>
        <GraindelConnectButton color="primary" source="ContractsBanner">
          Connect
        </GraindelConnectButton>
      </div>
    </div>
  );
};
