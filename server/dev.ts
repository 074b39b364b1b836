/** The page and the farm server behind one address; a change in either shows at once. */
import { createServer, type Plugin } from "vite";
import type { openFarmServer } from "./farm.ts";
import { giveUp, greet } from "./greeting.ts";
import { answerWith } from "./listen.ts";
import { settings } from "./settings.ts";

const origin = `http://localhost:${settings.port}`;

const farmServer: Plugin = {
  name: "farm-server",
  configureServer: ({ middlewares, moduleGraph, ssrLoadModule, watcher }) => {
    let farm: ReturnType<typeof openFarmServer> | undefined;
    const openFarm = async () => {
      // Loaded through Vite at the first request; the import at the top brings only the type.
      const module = await ssrLoadModule("/server/farm.ts");
      return module.openFarmServer(settings);
    };

    watcher.on("all", (_event, path) => {
      if (!farm || !/\/(server|schema)\//.test(path)) return;
      // The old server stays open, as it may still be answering.
      farm = undefined;
      // Without this the next opening could get modules that were evaluated before the change.
      moduleGraph.invalidateAll();
    });

    const answer = answerWith(
      async (request) => {
        // The promise is kept before it is awaited, so requests that arrive during the opening
        // share one server.
        farm ??= openFarm();
        return (await farm).handle(request);
      },
      () => origin,
    );

    middlewares.use((request, response, next) => {
      if (request.url?.startsWith("/v2.0/")) answer(request, response);
      else next();
    });
  },
};

const start = async () => {
  const server = await createServer({
    plugins: [farmServer],
    server: { host: "127.0.0.1", port: settings.port, strictPort: true },
    logLevel: "warn",
  });
  await server.listen();
  greet(origin);
};

start().catch(giveUp);
