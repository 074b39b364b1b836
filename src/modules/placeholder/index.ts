import { upperFirst } from "lodash-es";
import { menuItems } from "@/app/menu";
import { Placeholder } from "@/components/placeholder";
import { AppInstance as App } from "@/layout/display";
import { SubRoute } from "@/lib/sub-route";

/** As the menu calls it; some pages stand in no menu. */
const getTitle = (prefix: string) =>
  menuItems.find(({ href }) => href === `#${prefix}`)?.title ??
  upperFirst(prefix.replaceAll("_", " "));

/** Stands in for a module that is not built yet, whatever its address. */
export const init = (prefix: string) => {
  const name = getTitle(prefix);
  const show = () => App.display(Placeholder, { name, screenName: name });
  return new SubRoute(prefix, { "": show, "*rest": show });
};
