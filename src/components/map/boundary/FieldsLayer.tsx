/*
 * Keeps one layer object for as long as the component is mounted and hands it new crops and
 * fields, so that a change of data doesn't build another layer.
 */
import { useEffect, useState } from "react";
import { FieldMapLayers } from "@/components/field/layers";
import { withYearFieldCrops } from "@/components/field/withYearFieldCrops";
import { Layer } from "../Layer";

type FarmLand = Parameters<FieldMapLayers["updateCrops"]>[0];

const FarmFields = ({ crops, fields }: FarmLand) => {
  // Built from the first props; later ones reach it through the effect.
  const [layer] = useState(() => new FieldMapLayers({ crops, fields }));
  useEffect(() => layer.updateCrops({ crops, fields }), [layer, crops, fields]);
  return <Layer layer={layer} />;
};

/** The farm's fields, with their crops of the selected year. */
export const FieldsLayer = withYearFieldCrops<object>(FarmFields);
