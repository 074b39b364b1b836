import { marketingClient } from "@/collection/graphql/clients";
import { GET_FIELD_LAYERS } from "@/collection/graphql/fieldLayers";
import { Button } from "@/components/ro-ru/button";
import { useAsyncFn } from "@/hooks/useAsyncFn";
import type { LayerType } from "./layerTypes";

/** Says that layers could not be read, so that nobody takes them for missing. */
export const FailedType = ({ type }: { type: LayerType }) => {
  const [{ loading }, retry] = useAsyncFn(async () => {
    await marketingClient.refetchQueries({ include: [GET_FIELD_LAYERS] });
  });
  return (
    <div role="alert" style={{ pointerEvents: "auto", textAlign: "center" }}>
      <h3>{type.text} could not be loaded</h3>
      <p>Please check your connection and try again.</p>
      <Button color="primary" loading={loading} onClick={retry} size="lg">
        Try again
      </Button>
    </div>
  );
};
