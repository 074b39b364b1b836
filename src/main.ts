import "@/components/ro-ru/styles/global.css";
import "@/lib/scripts/registerScriptLoading";
import { keepPressesSteady } from "@/lib/dialog";
import { fetchScreen } from "@/lib/scripts";
import { needsOnlySignIn } from "./start/knownVisitor";

/** The sign-in form comes without the rest of the program, which is large and loads meanwhile. */
const start = async () => {
  keepPressesSteady();
  if (await needsOnlySignIn()) {
    const { showSignIn } = await import("./start/signIn");
    showSignIn();
    return;
  }
  const program = import("./program");
  // The program's own scripts go first: a browser takes few at a time.
  fetchScreen(window.location.hash);
  const { startProgram } = await program;
  await startProgram();
};

start().catch((error: unknown) => {
  // The page says so (index.html).
  window.dispatchEvent(new Event("failedstart"));
  reportError(error);
});
