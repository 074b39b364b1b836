import { afterFirstScreen } from "@/lib/afterFirstScreen";
import { fetchScript } from "./fetchScript";

const savesData = () => {
  const { connection } = navigator as Navigator & { connection?: { saveData?: boolean } };
  return connection?.saveData === true;
};

/**
 * Fetches the remaining scripts into the browser's cache once the first screen stands, one by one, so
 * that the other screens and windows open out in the field too.
 */
export const fetchAhead = async (moment = afterFirstScreen()): Promise<void> => {
  // Only the build has such scripts, and the list of them.
  if (!import.meta.env.PROD || savesData()) return;
  await moment;
  const response = await fetch("/scripts.json", { priority: "low" });
  const files: string[] = await response.json();
  for (const file of files) await fetchScript(file, "low");
};
