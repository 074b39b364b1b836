/*
 * Links to a marketing crop by its name. The address takes both year and id, and callers handle a
 * missing crop themselves.
 */
import type { MinimalCashContractFragment } from "@/collection/graphql/generated";
import { Button } from "@/components/ro-ru/button";
import { addressOf } from "@/lib/addressOf";

interface MarketedCropLinkProps {
  marketedCrop: NonNullable<MinimalCashContractFragment["marketedCrop"]>;
}

export const MarketedCropLink = ({ marketedCrop: { id, name, year } }: MarketedCropLinkProps) => (
  <Button color="primary" href={addressOf.marketedCrop(year, id)} link>
    {name}
  </Button>
);
