import { fetchScript, MissingScriptError } from "./fetchScript";
import { showScriptNotice } from "./showScriptNotice";

/** Shorter waits go unnoticed. */
const UNNOTICED = 3000;

const never = new Promise<never>(() => {});

/**
 * What the build makes of every `import()`. Browsers remember a script that failed to load, and those
 * that need it, for as long as the page lives. So all files are fetched into the browser's cache
 * before it imports them. Without a connection the import waits, and goes on by itself. Where only a
 * reload can help, it is offered, and the page stays as it is: nothing typed is lost.
 */
export const loadScripts = async <Loaded>(
  files: readonly string[],
  importScript: () => Promise<Loaded>,
): Promise<Loaded> => {
  let hideNotice = () => {};
  const timer = setTimeout(() => {
    hideNotice = showScriptNotice("waiting");
  }, UNNOTICED);
  try {
    await Promise.all(files.map((file) => fetchScript(file)));
    return await importScript();
  } catch (error) {
    if (!(error instanceof MissingScriptError)) reportError(error);
    showScriptNotice("reload");
    return never;
  } finally {
    clearTimeout(timer);
    hideNotice();
  }
};
