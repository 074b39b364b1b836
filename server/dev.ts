/** The page with reload, and the farm server behind the same address. */
import { createServer, type Plugin } from "vite";
import { openFarmServer } from "./farm.ts";
import { explainFailure, greet } from "./greeting.ts";
import { answerWith } from "./listen.ts";
import { settings } from "./settings.ts";

const origin = `http://localhost:${settings.port}`;

const farmServer = async (): Promise<Plugin> => {
  const farm = await openFarmServer(settings);
  const answer = answerWith(farm.handle, () => origin);
  return {
    name: "farm-server",
    configureServer: ({ middlewares }) => {
      middlewares.use((request, response, next) => {
        if (request.url?.startsWith("/v2.0/")) answer(request, response);
        else next();
      });
    },
  };
};

const start = async () => {
  const server = await createServer({
    plugins: [await farmServer()],
    server: { host: "127.0.0.1", port: settings.port, strictPort: true },
    logLevel: "warn",
  });
  await server.listen();
  greet(origin);
};

start().catch(explainFailure(settings.port));
