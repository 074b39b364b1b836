/*
 * Mounts the login page on #layout and leaves it by one of two ways. A successful login reloads
 * the whole page, while a change of the address's hash swaps the form for the program in place.
 * The login code and the program are imported only when needed.
 */
import { cache } from "@emotion/css";
import { CacheProvider } from "@emotion/react";
import { createRoot } from "react-dom/client";
import { ConfigProvider, theme } from "@/components/ra-di";
import { ErrorBoundary } from "@/components/ro-ru/feedback";
import type { Credentials } from "@/layout/auth/login/LoginForm";
import { LoginPage } from "@/layout/auth/login/LoginPage";
import { startErrorReports } from "@/lib/errors/report";
import { FlagClientContext, openFlagClient } from "@/lib/flags";
import { page } from "@/lib/metrics";
import { fetchAhead } from "@/lib/scripts";
import { rememberSignIn } from "./knownVisitor";

const config = { datePicker: { forceNative: false, outputFormat: "yyyy-MM-dd" } };

const logIn = async ({ email, password }: Credentials) => {
  const { login } = await import("@/context/auth/lib/login");
  await login(email, password);
  // Reached only once login has resolved; a rejection goes back to LoginPage, with nothing
  // remembered and no reload.
  rememberSignIn(true);
  window.location.reload();
};

/** Draws the sign-in form without the program's frame. Any other address starts the program. */
export const showSignIn = (): void => {
  const layout = document.getElementById("layout");
  if (!layout) throw new Error("The page has no element #layout");
  // Read before React's first render replaces this markup, so that leave can put it back for
  // startProgram.
  const placeholder = layout.innerHTML;
  const root = createRoot(layout);

  const leave = async () => {
    const { startProgram } = await import("../program");
    // The import above comes first, so the form stays visible while the program loads. React must
    // let go of its nodes before innerHTML overwrites them.
    root.unmount();
    layout.innerHTML = placeholder;
    await startProgram();
  };
  window.addEventListener("hashchange", leave, { once: true });

  root.render(
    <CacheProvider value={cache}>
      <ConfigProvider config={config} theme={theme}>
        <FlagClientContext value={openFlagClient(null)}>
          <ErrorBoundary>
            <main id="main">
              <LoginPage logIn={logIn} />
            </main>
          </ErrorBoundary>
        </FlagClientContext>
      </ConfigProvider>
    </CacheProvider>,
  );
  document.title = "Graindel Zuvu - Login";
  page("Login");
  startErrorReports();
  setTimeout(() => fetchAhead(Promise.resolve()).catch(() => {}), 1000);
};
