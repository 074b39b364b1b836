import { useEffect } from "react";
import { marketingClient } from "@/collection/graphql/clients";
import { GET_CURRENT_ENTERPRISE } from "@/collection/graphql/enterprise";
import { getAllUnits } from "@/collection/graphql/units";
import { joinReadings, useReading } from "@/collection/graphql/useReading";
import { Spacing } from "@/components/ro-ru/constants";
import { kitStyleSheet } from "@/components/ro-ru/styles/kitStyleSheet";
import { phone } from "@/components/ro-ru/styles/mediaQueries";
import { RetryBanner } from "@/components/warning-banner";

const { place } = kitStyleSheet.create({
  place: {
    boxSizing: "border-box",
    padding: `${Spacing.regular} ${Spacing.large} 0`,
    width: "100%",
    [phone]: { paddingLeft: Spacing.regular, paddingRight: Spacing.regular },
  },
});

/**
 * Says that the farm's features or units could not be read. No screen asks for them by itself, and
 * without them menus lack entries, pages stay empty and amounts get wrong units.
 */
export const UnreadFarm = () => {
  const { hasFailed, readAgain } = joinReadings({
    farm: useReading(GET_CURRENT_ENTERPRISE, { fetchPolicy: "cache-first" }),
    units: useReading(getAllUnits, { fetchPolicy: "cache-first" }),
  });

  useEffect(() => {
    if (!hasFailed) return;
    // What was asked meanwhile left out all that depends on the farm's features.
    return () => {
      marketingClient.refetchQueries({ include: "active" }).catch(() => {});
    };
  }, [hasFailed]);

  if (!hasFailed) return null;
  return (
    <div className={kitStyleSheet.css(place)} role="alert">
      <RetryBanner
        message="Your farm could not be loaded completely, so parts of this page may be missing or wrong."
        onRetry={readAgain}
      />
    </div>
  );
};
