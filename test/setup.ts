import { cleanup, configure } from "@testing-library/react";
import { afterEach } from "vitest";
import { standingToast } from "@/components/ro-ru/toast/standingToast";
import { patience } from "@/lib/ajax/sendChange";
import { forgetSender } from "@/lib/ajax/sender";
import "@/lib/validation/registerValidation";
import { matchMedia } from "./matchMedia.ts";

// The page's fixed places, as in index.html.
document.body.innerHTML = '<div id="layout"><div id="main"></div></div><div id="dialog"></div>';

window.matchMedia = matchMedia;
window.scrollTo = () => {};

// On a busy machine a screen may take longer than the usual second.
configure({ asyncUtilTimeout: 8000 });

// A lost connection stays lost in tests, until they say otherwise.
patience.pauses = [0, 0];

afterEach(() => {
  cleanup();
  standingToast.current = null;
  forgetSender();
});
