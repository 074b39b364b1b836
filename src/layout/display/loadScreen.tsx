import { type ComponentType, lazy } from "react";

/** A screen whose script comes when it is first shown. Until then the page says that it is loading. */
export const loadScreen = <Props extends object>(
  load: () => Promise<ComponentType<Props>>,
): ComponentType<Props> => {
  const Screen = lazy(async () => ({ default: await load() }));
  return (props: Props) => <Screen {...props} />;
};
