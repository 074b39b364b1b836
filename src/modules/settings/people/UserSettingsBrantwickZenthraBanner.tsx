/*
 * Shows a panel that tells what access a partner's administrators have, with the names taken from
 * the advisor configuration.
 */
import { useZuvuAdvisorConfig } from "@/collection/graphql/advisor";
import { AdvisorSponsorImage } from "@/components/marketing";
import { GreyColors } from "@/components/ro-ru/colors";
import { BorderRadius, Spacing } from "@/components/ro-ru/constants";
import { kitStyleSheet } from "@/components/ro-ru/styles/kitStyleSheet";

const { panel } = kitStyleSheet.create({
  panel: {
    backgroundColor: GreyColors.smoke96,
    borderRadius: BorderRadius.medium,
    marginBottom: Spacing.xlarge,
    padding: Spacing.regular,
  },
});

/** Tells who else sees the farm while it takes part in a partner's programme. */
export const UserSettingsBrantwickZenthraBanner = () => {
  const { isEnabled, name, programName } = useZuvuAdvisorConfig().data;
  // Unless the programme is enabled nothing is rendered, so the panel's margin leaves no gap in
  // the page. The hook has to stay above this return, because React needs the same hooks in the
  // same order at each render.
  if (!isEnabled) return null;
  return (
    <div className={kitStyleSheet.css(panel)}>
      <AdvisorSponsorImage />
      <p>
        While enrolled in the {programName} program, {name} administrators will have advisor level
        access to your Graindel Zuvu account including full access to Contracts and Marketing, and
        view only access to Fields and Market Prices.
      </p>
    </div>
  );
};
