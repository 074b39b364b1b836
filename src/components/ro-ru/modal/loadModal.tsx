import { type ComponentType, lazy, Suspense } from "react";
import { OpeningModal } from "./OpeningModal";

/** A window whose script comes when it is first opened. It can be closed before it has come. */
export const loadModal = <Props extends { onClose: () => void }>(
  load: () => Promise<ComponentType<Props>>,
) => {
  const Loaded = lazy(async () => ({ default: await load() }));
  return (props: Props) => (
    <Suspense fallback={<OpeningModal onClose={props.onClose} />}>
      <Loaded {...props} />
    </Suspense>
  );
};
