import type { Geometry } from "geojson";
import { useEffect, useState } from "react";
import { captureException } from "@/lib/errors/report";
import { type CropSeen, loadCropHistory } from "./loadCropHistory";

/** What grew on a piece of land. Absent until it is loaded, empty when it can't be. */
export const useCropHistory = (geometry: Geometry): CropSeen[] | undefined => {
  const [crops, setCrops] = useState<CropSeen[]>();

  useEffect(() => {
    const request = new AbortController();
    loadCropHistory(geometry, request.signal).then(setCrops, (error) => {
      if (request.signal.aborted) return;
      captureException(error);
      setCrops([]);
    });
    return () => request.abort();
  }, [geometry]);

  return crops;
};
