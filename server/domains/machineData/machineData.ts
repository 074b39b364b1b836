import type { Domain } from "../../domain.ts";
import { createMachineDataFile, importMachineDataFile, markFailed } from "./importFile.ts";

/** What machines have recorded, where it comes in as a file. */
export const machineData: Domain = {
  brokenImports: { machineDataFile: markFailed },
  imports: { machineDataFile: importMachineDataFile },
  resolvers: { Mutation: { createMachineDataFile } },
  rights: { read: "everybody", write: "import_export", delete: "import_export" },
};
