import { type ComponentType, useEffect } from "react";
import { LoadingWrapper } from "@/components/ro-ru/feedback";
import { useCurrentEnterprise } from "@/hooks";
import { History } from "@/lib/history";

/** Sends a farm without a postal code to the overview, which asks for it. */
const Redirect = () => {
  useEffect(() => {
    History.navigate("marketing", { replace: true, trigger: true });
  }, []);
  return null;
};

/** Keeps a page for farms whose postal code is known: prices and yields depend on it. */
export const withZipCodeProtection = <Props extends object>(Page: ComponentType<Props>) => {
  const Protected = (props: Props) => {
    const { currentEnterprise } = useCurrentEnterprise();
    if (!currentEnterprise) return <LoadingWrapper />;
    return currentEnterprise.postalCode ? <Page {...props} /> : <Redirect />;
  };
  return Protected;
};
