import { useMemo } from "react";
import type { FieldLayerFragment } from "@/collection/graphql/generated";
import { useFieldLayers } from "./useFieldLayers";
import { useFirstLoading } from "./useFirstLoading";

interface SoilLayersOptions {
  fieldId?: number;
  skip?: boolean;
}

type Sanitize<Result> = (layers: FieldLayerFragment[]) => Result[];
