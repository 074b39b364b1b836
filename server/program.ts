import { type FarmOptions, openFarmServer } from "./farm.ts";
import { listen } from "./listen.ts";
import { openPage } from "./page.ts";

export interface ProgramOptions extends FarmOptions {
  port: number;
}

/** The built page and the farm server behind one address. */
export const startProgram = async ({ port, ...options }: ProgramOptions) => {
  const farm = await openFarmServer(options);
  const page = openPage("dist");
  const server = await listen((request) => {
    const isForFarm = new URL(request.url).pathname.startsWith("/v2.0/");
    return isForFarm ? farm.handle(request) : page(request);
  }, port);
  return {
    origin: server.origin,
    close: () => {
      server.close();
      farm.close();
    },
  };
};
