import { marketingClient } from "@/collection/graphql/clients";
import { GET_FIELD_LAYERS } from "@/collection/graphql/fieldLayers";
import { LoadingFailure } from "@/components/ro-ru/feedback";
import type { LayerType } from "./layerTypes";

const readAgain = () => marketingClient.refetchQueries({ include: [GET_FIELD_LAYERS] });

/** In place of layers that could not be read. */
export const FailedType = ({ type }: { type: LayerType }) => (
  <div style={{ maxWidth: "100%", pointerEvents: "auto", width: "30rem" }}>
    <LoadingFailure onRetry={readAgain} title={`${type.text} could not be loaded`} />
  </div>
);
