import { useWarning } from "@/hooks/useWarning";
import { downloadFile } from "./downloadFile";

/** Saves a file as a download of the browser, and says so when that fails. */
export const useDownload = () => {
  const { takeBack, warn } = useWarning();
  return async (url: string, fileName: string): Promise<void> => {
    takeBack();
    try {
      await downloadFile(url, fileName);
    } catch {
      warn("The file could not be downloaded, please try again");
    }
  };
};
