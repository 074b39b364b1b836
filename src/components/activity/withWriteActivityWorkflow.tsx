import { type ComponentType, useState } from "react";
import { WriteActivityWorkflow } from "./WriteActivityWorkflow";

export interface WriteActivityStarter {
  /** Opens the form for new work: done, or to be assigned to somebody. */
  startWorkflow: (options: { isWorkOrder?: boolean }) => void;
}

/** Lets a component log new work with one call. The form stands beside it. */
export const withWriteActivityWorkflow = <Props extends object>(
  Component: ComponentType<Props & WriteActivityStarter>,
) => {
  const WithWriteActivityWorkflow = (props: Props) => {
    const [defaults, setDefaults] = useState<{ isWorkOrder: boolean }>();
    return (
      <>
        <Component
          {...props}
          startWorkflow={({ isWorkOrder }) => setDefaults({ isWorkOrder: Boolean(isWorkOrder) })}
        />
        {defaults && (
          <WriteActivityWorkflow defaults={defaults} onCompletion={() => setDefaults(undefined)} />
        )}
      </>
    );
  };
  return WithWriteActivityWorkflow;
};
