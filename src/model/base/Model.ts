import Backbone from "backbone";
import { type SyncMarks, type SyncMethod, sync } from "./sync";
import { findErrors, type Validation, type ValidationErrors } from "./validation/findErrors";

/** A record of the older screens. */
export class Model<Attributes extends object = Record<string, unknown>>
  extends Backbone.Model<Attributes>
  implements SyncMarks
{
  /** The rules that each attribute has to keep. */
  validation: Validation = {};
  validationError: ValidationErrors | null = null;
  // Set while Backbone's constructor runs, so no field of this class may wipe them.
  declare saving?: boolean;
  declare hasChangedSinceSync?: boolean;
  declare request?: Promise<unknown>;

  override set(...args: Parameters<Backbone.Model<Attributes>["set"]>): this {
    this.hasChangedSinceSync = true;
    return super.set(...args);
  }

  sync(method: SyncMethod, _: this, options: Backbone.RequestOptions): Promise<unknown> {
    return sync(method, this, options);
  }

  /** The errors of the given attributes alone, or of the whole record. */
  validate(attributes?: Partial<Attributes>): ValidationErrors | undefined {
    const names = Object.keys(attributes ?? this.validation);
    return findErrors(this.validation, names, { ...this.attributes, ...attributes });
  }

  /** What would be wrong with the attributes if they were assigned; empty when all are well. */
  preValidate(attributes: Partial<Attributes>): ValidationErrors {
    return this.validate(attributes) ?? {};
  }

  override isValid(): boolean {
    return this._validate(null, { validate: true });
  }

  /** Judges what is being assigned, so that another faulty attribute doesn't stand in its way. */
  protected override _validate(
    attributes: Partial<Attributes> | null,
    options: Backbone.SetOptions,
  ): boolean {
    if (!options.validate) return true;
    const error = this.validate(attributes ?? undefined) ?? null;
    this.validationError = error;
    if (error) this.trigger("invalid", this, error, { ...options, validationError: error });
    return !error;
  }
}
