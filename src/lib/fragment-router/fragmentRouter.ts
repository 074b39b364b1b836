import { type Route, runFirstMatch } from "./Route";

export interface NavigateOptions {
  /** Run the route that fits, too. */
  trigger?: boolean;
  /** Take the place of the current entry of the browser's history. */
  replace?: boolean;
}

/** The fragment as the address shows it, so that two spellings of one address are the same. */
const toFragment = (text: string) =>
  new URL(`#${text}`, window.location.href).hash.replace(/^#\/*/, "");
const readAddress = () => toFragment(window.location.hash.slice(1));

/** Runs the route of the address's fragment; newer routes go before older ones. */
class FragmentRouter {
  fragment = "";
  #hasStarted = false;
  #routes: Route[] = [];
  readonly #leaving = new Set<() => void>();

  /** Within the list the first that fits is taken. */
  addRoutes(routes: Route[]): void {
    this.#routes = [...routes, ...this.#routes];
  }

  /** Follows the address from now on, and runs its present route. */
  start(): void {
    this.#hasStarted = true;
    window.addEventListener("hashchange", () => {
      if (readAddress() !== this.fragment) this.loadUrl(readAddress());
    });
    this.loadUrl(readAddress());
  }

  /**
   * Calls back once, when the next route is run: by then the user has left the page. Returns the
   * function that gives that up.
   */
  onLeave(callback: () => void): () => void {
    this.#leaving.add(callback);
    return () => {
      this.#leaving.delete(callback);
    };
  }

  loadUrl(fragment: string): boolean {
    this.fragment = toFragment(fragment);
    const leaving = [...this.#leaving];
    this.#leaving.clear();
    for (const leave of leaving) leave();
    return runFirstMatch(this.#routes, this.fragment);
  }

  /** True when a route was run. What is asked for before the start is run by it. */
  navigate(fragment: string, { trigger = false, replace = false }: NavigateOptions = {}): boolean {
    const next = toFragment(fragment);
    if (next === this.fragment) return false;
    this.fragment = next;
    if (replace) window.location.replace(`#${next}`);
    else window.location.hash = next;
    return trigger && this.#hasStarted && this.loadUrl(next);
  }
}

export const fragmentRouter = new FragmentRouter();
