import { writeReport } from "./writeReport.ts";

// The process lives for one file.
process.once("message", async (job: Parameters<typeof writeReport>[0]) => {
  process.send?.(await writeReport(job));
  process.disconnect();
});
