/** The kit's gallery on a page of its own, without session and shell: /test/pages/kit.html */
import "@/components/ro-ru/styles/global.css";
import "@/lib/scripts/registerScriptLoading";
import { cache } from "@emotion/css";
import { CacheProvider } from "@emotion/react";
import { useSyncExternalStore } from "react";
import { createRoot } from "react-dom/client";
import { ToastHost } from "@/components/ro-ru/toast";
import { KitGallery } from "@/modules/demo/gallery/KitGallery";

/**
 * It stands outside the component because `useSyncExternalStore` subscribes anew whenever it gets
 * another function.
 */
const listenToHash = (onChange: () => void) => {
  window.addEventListener("hashchange", onChange);
  return () => window.removeEventListener("hashchange", onChange);
};

const KitPage = () => {
  const hash = useSyncExternalStore(listenToHash, () => window.location.hash);
  // "#/kit?section=table" gives "table". Without a "?" there is nothing to parse, and `section`
  // stays undefined.
  const section = new URLSearchParams(hash.split("?")[1]).get("section") ?? undefined;
  // The key makes React build the gallery afresh for another section, so no state carries over.
  return (
    <CacheProvider value={cache}>
      <KitGallery key={section} section={section} />
      <ToastHost />
    </CacheProvider>
  );
};

const layout = document.getElementById("layout");
if (layout) createRoot(layout).render(<KitPage />);
