import { notify } from "@/lib/channel";
import { page } from "@/lib/metrics";
import type { View } from "@/model/base";
import { alert, confirm } from "@/ui/dialogs";
import type { ModalWindowProps } from "@/ui/modal";
import { display, displayLegacyView, setTitle } from "./display";
import { openDialog } from "./openDialog";
import { isPageDrawn, renderFailure, renderLastPage, renderPage } from "./renderPage";

interface DialogOptions extends Omit<ModalWindowProps, "children" | "content"> {
  screenName?: string;
}

/** Shows what a view of the older layer has drawn in a window over the page. */
const dialog = <Shown extends View>(
  view: Shown,
  { screenName, ...options }: DialogOptions = {},
): Shown => {
  if (screenName) page(screenName);
  openDialog(view, options);
  return view;
};

/** The page display: what a module puts on the page goes through it. */
export const AppInstance = {
  alert,
  confirm,
  dialog,
  display,
  displayLegacyView,
  end: renderLastPage,
  fail: renderFailure,
  isDrawn: isPageDrawn,
  notify,
  print: () => window.print(),
  render: renderPage,
  setTitle,
};
