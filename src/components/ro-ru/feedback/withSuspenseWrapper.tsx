import { type ComponentType, Suspense } from "react";
import { LoadingWrapper, type LoadingWrapperProps } from "./LoadingWrapper";

/** The component, with a spinner in its place while the data that it waits for is loading. */
export const withSuspenseWrapper = <Props extends object>(
  Component: ComponentType<Props>,
  loadingProps: LoadingWrapperProps = {},
) => {
  const Suspended = (props: Props) => (
    <Suspense fallback={<LoadingWrapper isLoading {...loadingProps} />}>
      <Component {...props} />
    </Suspense>
  );
  Suspended.displayName = `withSuspenseWrapper(${Component.displayName ?? Component.name})`;
  return Suspended;
};
