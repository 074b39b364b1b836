import { type FarmOptions, openFarmServer } from "./farm.ts";
import { listen } from "./listen.ts";
import { openPage } from "./page.ts";

export interface ProgramOptions extends FarmOptions {
  port: number;
  /** The folder into which the page was built. */
  page?: string;
}

/** The built page and the farm server behind one address. */
export const startProgram = async ({ port, page = "dist", ...options }: ProgramOptions) => {
  const farm = await openFarmServer(options);
  const servePage = openPage(page);
  const server = await listen((request) => {
    const isForFarm = new URL(request.url).pathname.startsWith("/v2.0/");
    return isForFarm ? farm.handle(request) : servePage(request);
  }, port);
  return {
    origin: server.origin,
    close: () => {
      server.close();
      farm.close();
    },
  };
};
