export { ErrorBoundary } from "./ErrorBoundary";
export { ErrorComponent } from "./ErrorComponent";
export { ErrorContainer } from "./ErrorContainer";
export { LoadingFailure } from "./LoadingFailure";
export { LoadingPlaceholder } from "./LoadingPlaceholder";
export { LoadingWrapper, type LoadingWrapperProps } from "./LoadingWrapper";
export { RestrictedAccessBlankslate } from "./RestrictedAccessBlankslate";
export { RestrictedAccessWithHeader } from "./RestrictedAccessWithHeader";
export { withSuspenseWrapper } from "./withSuspenseWrapper";
