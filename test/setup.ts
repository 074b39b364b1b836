import { cleanup } from "@testing-library/react";
import { afterEach } from "vitest";

// The page's fixed places, as in index.html.
document.body.innerHTML = '<div id="layout"><div id="main"></div></div><div id="dialog"></div>';

afterEach(cleanup);
