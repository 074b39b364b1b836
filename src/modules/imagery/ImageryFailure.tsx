import { marketingClient } from "@/collection/graphql/clients";
import { getLatestSatelliteImages } from "@/collection/graphql/fieldLayers";
import { Button } from "@/components/ro-ru/button";
import { BlankSlate } from "@/components/ro-ru/display";

const readAgain = () => marketingClient.refetchQueries({ include: [getLatestSatelliteImages] });

/** Says that the pictures could not be read, so that nobody waits for them. */
export const ImageryFailure = () => (
  <BlankSlate icon="error" title="Your satellite imagery could not be loaded">
    <p>Please check your connection and try again.</p>
    <Button color="primary" onClick={readAgain} size="lg">
      Try again
    </Button>
  </BlankSlate>
);
