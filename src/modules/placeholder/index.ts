import { upperFirst } from "lodash-es";
import { Placeholder } from "@/components/placeholder";
import { AppInstance as App } from "@/layout/display";
import { SubRoute } from "@/lib/sub-route";

/** Stands in for a module that is not built yet, whatever its address. */
export const init = (prefix: string) => {
  const name = upperFirst(prefix.replaceAll("_", " "));
  const show = () => App.display(Placeholder, { name, screenName: name });
  return new SubRoute(prefix, { "": show, "*rest": show });
};
