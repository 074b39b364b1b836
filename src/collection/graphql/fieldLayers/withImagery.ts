import { connect } from "@/hooks/connect";
import { type ImageryLayersOptions, useImageryLayers } from "./hooks/useImageryLayers";

/** Gives a component the satellite pictures of the field that its properties name. */
export const withImagery = connect((options: ImageryLayersOptions) => useImageryLayers(options));
