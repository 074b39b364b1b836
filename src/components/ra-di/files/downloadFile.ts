/** Saves what an address holds under a name, as a download of the browser. */
export const downloadFile = async (url: string, fileName: string): Promise<void> => {
  const response = await fetch(url);
  // The farm sends no page as a file: then something on the way has answered.
  const isPage = url.startsWith("/") && response.headers.get("Content-Type")?.includes("html");
  if (isPage) throw new Error("A page came in place of the file");
  if (!response.ok) throw new Error(`The file could not be fetched: ${response.status}`);
  const link = document.createElement("a");
  link.href = URL.createObjectURL(await response.blob());
  link.download = fileName;
  link.click();
  // Some browsers read it only after the click.
  setTimeout(() => URL.revokeObjectURL(link.href), 10_000);
};
