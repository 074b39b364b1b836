import Backbone from "backbone";

/** A screen of the older layer that draws into its own element. */
export class View extends Backbone.View {
  // Set while Backbone's constructor runs, so no field of this class may wipe it.
  declare private binding?: AbortController;
  #isRemoved = false;

  /** The elements inside the view that fit the selector. */
  find(selector: string): HTMLElement[] {
    return [...this.el.querySelectorAll<HTMLElement>(selector)];
  }

  override delegate(event: string, selector: string, listener: (event: Event) => void): this {
    const whenInside = (raised: Event) => {
      const hit = raised.target instanceof Element && raised.target.closest(selector);
      if (hit && this.el.contains(hit)) listener(raised);
    };
    this.binding ??= new AbortController();
    this.el.addEventListener(event, selector ? whenInside : listener, {
      signal: this.binding.signal,
    });
    return this;
  }

  override undelegateEvents(): this {
    this.binding?.abort();
    this.binding = undefined;
    return this;
  }

  /** Ends the view and says so. Who placed its element takes that away. */
  override remove(): this {
    if (this.#isRemoved) return this;
    this.#isRemoved = true;
    this.stopListening();
    this.trigger("removed");
    this.off();
    return this;
  }

  protected override _setElement(element: Element): void {
    this.el = element;
  }

  protected override _setAttributes(attributes: Record<string, string>): void {
    for (const [name, value] of Object.entries(attributes)) this.el.setAttribute(name, value);
  }
}
