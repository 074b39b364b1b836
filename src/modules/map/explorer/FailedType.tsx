import { LoadingFailure } from "@/components/ro-ru/feedback";
import type { LayerType } from "./layerTypes";

interface FailedTypeProps {
  onRetry: () => unknown;
  type: LayerType;
}

/** Stands in place of layers that could not be read. */
export const FailedType = ({ onRetry, type }: FailedTypeProps) => (
  <div style={{ maxWidth: "100%", pointerEvents: "auto", width: "30rem" }}>
    <LoadingFailure onRetry={onRetry} title={`${type.text} could not be loaded`} />
  </div>
);
