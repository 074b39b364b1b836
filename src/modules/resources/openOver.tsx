import type { ReactElement, ReactNode } from "react";
import { createRoot } from "react-dom/client";
import { useAuth } from "@/context/auth";
import { GlobalContextProvider } from "@/context/global";
import { History } from "@/lib/history";
import { returnToLink } from "./returnToLink";

/** Leaves the page to the notice that the session has ended. */
const WithinSession = ({ children }: { children: ReactNode }) =>
  useAuth().hasInvalidated ? null : children;

/**
 * Shows an editor over the page that the user came from. Once it is done the address leads back there;
 * another address takes it away.
 */
export const openOver = (draw: (onClose: () => void) => ReactElement): void => {
  const { fragment } = History;
  const place = document.createElement("div");
  const root = createRoot(place);

  const remove = () => {
    window.removeEventListener("hashchange", removeElsewhere);
    root.unmount();
    place.remove();
  };
  const removeElsewhere = () => {
    if (History.fragment !== fragment) remove();
  };
  const close = () => {
    // What was saved on the way may be answered after the user has left.
    if (!place.isConnected) return;
    remove();
    returnToLink(fragment);
    History.back();
  };

  window.addEventListener("hashchange", removeElsewhere);
  document.body.append(place);
  root.render(
    <GlobalContextProvider>
      <WithinSession>{draw(close)}</WithinSession>
    </GlobalContextProvider>,
  );
};
