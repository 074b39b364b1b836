import "@/components/ro-ru/styles/global.css";
import "@/lib/scripts/registerScriptLoading";
import "@/lib/validation/registerValidation";
import "@/collection/graphql/units/registerEnumerations";
import { AppInstance as App } from "@/layout/display";
import { router, startRouting } from "./router";
import { prepare } from "./start/prepare";

const start = async () => {
  prepare(router.reroute);
  await startRouting();
};

start().catch(App.fail);
