import { constant, mapValues } from "lodash-es";
import { notify } from "@/lib/channel";
import { nameOfOne, titleOfOne } from "@/lib/inflection";
import { type Collection, Model, View } from "@/model/base";
import { confirm } from "@/ui/dialogs";
import { clearFieldErrors, showFieldErrors } from "./fieldErrors";
import { readControl } from "./readControl";

interface CrudOptions {
  model: Model;
  collection?: Collection;
}

/**
 * The base of the older record editors: keeps what the user types in a draft, and saves, cancels or
 * deletes the record. "finish" tells the opener that the editor is done.
 */
export class Crud extends View {
  /** Where the records of a concrete editor live, unless it is opened with another. */
  static collection: Collection;

  declare model: Model;
  declare collection: Collection;
  /** What the user typed. */
  readonly data = new Model();

  /** The record as it was when the editor opened. */
  readonly #former: object;

  constructor(options: CrudOptions) {
    super({ collection: new.target.collection, ...options });
    this.#former = this.model.toJSON();
    this.listenTo(this.model, "invalid", this.error);
    this.listenTo(this.model, "change", this.#warnOfMissingRules);
  }

  override events(): Record<string, string | ((event: Event) => void)> {
    const controls = "input, textarea, select, button";
    return {
      [`input ${controls}`]: "updateModel",
      [`change ${controls}`]: "updateModel",
      remove: "remove",
    };
  }

  updateModel(event: Event): void {
    const control = readControl(event);
    if (control) this.data.set(...control);
  }

  finish(): void {
    this.trigger("finish", this.model);
  }

  cancel(): void {
    this.trigger("cancel");
    this.finish();
  }

  /** Hands a valid record over and finishes; should the server refuse it, the user hears later. */
  save(): void {
    const { collection, model } = this;
    model.set(this.data.attributes);
    const request = model.save();
    if (!request) return;

    const isAdded = !model.collection;
    if (isAdded) collection.add(model);
    request.catch(() => {
      notify("Save failed. There was a server error.");
      if (isAdded) collection.remove(model);
      this.#restore();
    });
    if (collection.comparator) collection.sort();
    this.trigger("save", model);
    this.finish();
  }

  /** Rejects when the user keeps the record. */
  delete(): Promise<void> {
    const deletion = this.#question().then(() => this.#destroy());
    // Keeping it is no failure, also for a caller who doesn't look.
    deletion.catch(() => {});
    return deletion;
  }

  error(_: unknown, errors: Record<string, string>): void {
    this.validation_error(this.model, errors);
  }

  validation_error(_: Model, errors: Record<string, string>): void {
    showFieldErrors(this, errors);
  }

  validation_clear(): void {
    clearFieldErrors(this);
  }

  override remove(): this {
    if (this.model.hasChangedSinceSync && !this.model.saving) this.#restore();
    return super.remove();
  }

  #question() {
    const name = this.model.get("name") ?? null;
    const what = name === null ? `this ${titleOfOne(this.collection.name)}` : `"${name}"`;
    const message = `This will delete ${what} and all of its associated data.`;
    return confirm({ message, confirm: "DELETE" });
  }

  #destroy() {
    const { collection, model } = this;
    Promise.resolve(model.destroy()).then(
      () => notify(`${nameOfOne(collection.name)} deleted.`),
      () => {
        model.saving = false;
        collection.add(model);
        notify("Delete failed. There was a server error.");
      },
    );
    this.finish();
  }

  /** Takes a stored record's edits back, and reads the record again in case it has changed since. */
  #restore() {
    const { collection, model } = this;
    if (model.isNew()) return;
    model.saving = false;
    // What the edits have added has no former value.
    model.set({ ...mapValues(model.attributes, constant(undefined)), ...this.#former });
    if (collection.comparator) collection.sort();
    model.fetch();
  }

  #warnOfMissingRules(changed: Model) {
    const thing = titleOfOne(this.collection.name);
    for (const name of Object.keys(changed.changed)) {
      if (changed.validation[name]) continue;
      console.warn(`Setting ${thing} attribute "${name}" without any validation rules.`);
    }
  }
}
