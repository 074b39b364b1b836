import { fragmentRouter, type NavigateOptions } from "@/lib/fragment-router";
import { screenWidths } from "@/lib/screenWidths";
import { rememberScrolling, returnToPosition, startAtTop } from "./scrollPositions";
import { storeCrumbs, takeStoredCrumbs } from "./storedCrumbs";

/** Dialogs keep the place of the screen beneath them. */
const opensDialog = (hash: string) => hash.includes("#log") || hash.includes("#resources");

/** Moves between the screens, and knows which way the user came. */
class AddressHistory {
  /** The location hashes that were visited, the current one last. */
  crumbs: string[] = [];
  persistStack = false;
  initialized = false;
  /** The last address that took another's place: from there the browser can't go back to that one. */
  replacement = "";
  /** The location hash whose place it took. */
  replaced = "";
  #isReplacing = false;
  readonly window: Window;

  constructor(pageWindow: Window) {
    this.window = pageWindow;
  }

  get fragment(): string {
    return fragmentRouter.fragment;
  }

  get length(): number {
    return this.crumbs.length;
  }

  /** Starts the routing, once. */
  initialize(): void {
    if (this.initialized) return;
    this.initialized = true;
    this.persistStack = this.window.matchMedia(screenWidths.narrow).matches;
    const { hash } = this.window.location;
    const stored = this.persistStack ? takeStoredCrumbs() : null;
    this.crumbs = stored ?? (hash ? [hash] : []);
    fragmentRouter.start();
    this.listenForRouteChange();
  }

  back(): void {
    if (this.length > 1) {
      this.window.history.back();
      return;
    }
    this.crumbs = [];
    this.navigate("", { trigger: true });
  }

  /** `back` always leads somewhere: at least to the landing page. */
  canGoBack(): boolean {
    return this.length > 0;
  }

  /** Runs the fragment's route and leaves the address as it is. */
  loadUrl(fragment: string): boolean {
    return fragmentRouter.loadUrl(fragment);
  }

  navigate(fragment: string, options?: NavigateOptions): boolean {
    const target = fragment.replace(/^[#/]+/, "");
    const left = this.fragment;
    const hasRun = fragmentRouter.navigate(target, options);
    if (options?.replace && this.fragment !== left) {
      this.replacement = target;
      this.#isReplacing = true;
    }
    return hasRun;
  }

  listenForRouteChange(): void {
    this.window.addEventListener("hashchange", () => this.handleRouteChange());
    rememberScrolling(this.window, () => this.crumbs.at(-1) ?? "");
  }

  handleRouteChange(): void {
    const { hash } = this.window.location;
    if (this.#isReplacing) {
      this.#isReplacing = false;
      this.replaced = this.crumbs.pop() ?? "";
    }
    // Two moves at once give two events, both with the last address.
    if (hash === this.crumbs.at(-1)) return;
    if (this.length > 1 && hash === this.crumbs.at(-2)) {
      this.crumbs.pop();
      returnToPosition(this.window);
    } else {
      this.crumbs.push(hash);
      if (!opensDialog(hash)) startAtTop(this.window);
    }
    this.persist();
  }

  /** On a phone a reload keeps the way back. */
  persist(): void {
    if (this.persistStack) storeCrumbs(this.crumbs);
  }

  /** The fragment as an address of its own, with its path and query. */
  parseCurrentUrl(): URL {
    return new URL(this.window.location.href.replace(/#\/*/, ""));
  }
}

export const History = new AddressHistory(window);
