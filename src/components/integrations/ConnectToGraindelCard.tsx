/*
 * Frames the offer to connect to the grain network as a card, with one of two contents picked by
 * `variant`. It looks the network up among the farm's integrations and renders nothing when it
 * isn't listed or is enabled already.
 */
import { UIColors } from "@/components/ro-ru/colors";
import { BorderRadius, Borders, Spacing } from "@/components/ro-ru/constants";
import { kitStyleSheet } from "@/components/ro-ru/styles/kitStyleSheet";
import { useIntegrations } from "@/hooks";
import { ContractsCardVariant } from "./ContractsCardVariant";
import { MarketingCardVariant } from "./MarketingCardVariant";

interface ConnectToGraindelCardProps {
  /** The page that the card stands on. */
  variant?: "contracts" | "marketing";
}

const { card } = kitStyleSheet.create({
  card: {
    padding: Spacing.large,
    backgroundColor: UIColors.white,
    border: Borders.regular,
    borderRadius: BorderRadius.large,
    boxShadow: `0 1px 3px ${UIColors.shadowOne}`,
  },
});

/** Offers to import contracts from the grain buyers' network, until the farm is connected. */
export const ConnectToGraindelCard = ({ variant = "contracts" }: ConnectToGraindelCardProps) => {
  const { integrations } = useIntegrations();
  const network = integrations?.find(({ id }) => id === "graindel");
  // This also covers the time before the integrations are read, so that the card doesn't flash up
  // for a farm that is connected.
  if (!network || network.enabled) return null;
  return (
    <div className={kitStyleSheet.css(card)}>
      {variant === "marketing" ? <MarketingCardVariant /> : <ContractsCardVariant />}
    </div>
  );
};
