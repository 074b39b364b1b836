import { useEffect } from "react";
import { useFieldAccess } from "@/collection/graphql/fields";
import { FieldsFailurePage } from "@/components/field/FieldsFailure";
import { LoadingWrapper } from "@/components/ro-ru/feedback";
import { useFeatureRedirect } from "@/hooks";
import { History } from "@/lib/history";
import type { QueryParams } from "@/lib/query-string";
import { Layers } from "./Layers";
import { useLayerLists } from "./useLayerLists";

interface LayersContainerProps {
  /** The field's. */
  id: number;
  /** What the address asks for: the `type` and `id` of a layer. */
  defaultLayer?: QueryParams;
}

/** The layers of one field on a map of their own: its crops, satellite pictures, soil and yields. */
export const LayersContainer = ({ id, defaultLayer }: LayersContainerProps) => {
  const { field, isUnread, loading } = useFieldAccess(id, "map");
  useFeatureRedirect({ feature: "fields", skip: loading });
  const allLayers = useLayerLists(id, field);
  const geometry = field?.geometry;

  useEffect(() => {
    // What is shown soon differs from what the address has asked for.
    if (geometry) History.navigate(History.fragment.split("?")[0], { replace: true });
  }, [geometry]);

  if (isUnread) return <FieldsFailurePage />;
  if (!geometry) return <LoadingWrapper />;
  return <Layers allLayers={allLayers} defaultLayer={defaultLayer} geometry={geometry} id={id} />;
};
