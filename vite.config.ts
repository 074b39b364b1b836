import { fileURLToPath } from "node:url";
import react from "@vitejs/plugin-react";
import type { Plugin } from "vite";
import { defineConfig } from "vitest/config";
import { buildSettings } from "./scripts/buildSettings.ts";
import { scriptGroups } from "./scripts/scriptGroups.ts";
import { scriptLoading } from "./scripts/scriptLoading.ts";
import { smallStart } from "./scripts/smallStart.ts";

const fromRoot = (path: string) => fileURLToPath(new URL(path, import.meta.url));

const settings = buildSettings(process.env);

/** Offers the phone app on top of the page, where its number in the store is known. */
const phoneAppBanner: Plugin = {
  name: "phone-app-banner",
  transformIndexHtml: () => {
    if (!settings.APP_STORE_ID) return [];
    const content = `app-id=${settings.APP_STORE_ID}`;
    return [{ tag: "meta", attrs: { name: "apple-itunes-app", content }, injectTo: "head" }];
  },
};

export default defineConfig({
  plugins: [react(), phoneAppBanner, scriptGroups, scriptLoading, smallStart],
  resolve: {
    alias: {
      "@test": fromRoot("./test"),
      "@": fromRoot("./src"),
      "graphql-tag": fromRoot("./src/lib/graphql-tag"),
    },
  },
  define: { __BUILD_SETTINGS__: JSON.stringify(settings) },
  build: {
    // With `lib` in tsconfig.json, this is what the oldest supported browsers understand.
    target: ["chrome109", "edge109", "firefox115", "safari15.4"],
    // Other scripts are fetched by `scriptLoading`: a lost preload is remembered as a lost import is.
    modulePreload: {
      polyfill: false,
      resolveDependencies: (_file, files, { hostType }) => (hostType === "html" ? files : []),
    },
    // The file service's own package is the largest, and loads with the first upload.
    chunkSizeWarningLimit: 700,
    rolldownOptions: {
      input: { index: fromRoot("./index.html"), signout: fromRoot("./signout.html") },
    },
  },
  test: {
    testTimeout: 20_000,
    projects: [
      {
        extends: true,
        test: {
          name: "client",
          environment: "jsdom",
          include: ["src/**/*.test.{ts,tsx}"],
          globalSetup: ["./test/shareSampleFarms.ts"],
          setupFiles: ["./test/setup.ts"],
        },
      },
      {
        extends: true,
        test: {
          name: "server",
          environment: "node",
          include: ["{server,scripts,schema}/**/*.test.ts"],
          globalSetup: ["./test/shareSampleFarms.ts"],
        },
      },
      {
        extends: true,
        test: {
          name: "browser",
          environment: "node",
          include: ["test/browser/**/*.test.ts"],
          testTimeout: 60_000,
          expect: { poll: { timeout: 15_000 } },
          // Real clicks on a busy machine may miss once.
          retry: 1,
          hookTimeout: 120_000,
        },
      },
    ],
  },
});
