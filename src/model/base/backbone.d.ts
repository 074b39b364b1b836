/** What the older layer uses of Backbone, as it is without jQuery. */
declare module "backbone" {
  namespace Backbone {
    // Taken from a method signature because TypeScript checks method parameters in both
    // directions. A listener that names narrower types, such as (event: Event), fits here; a plain
    // function type would refuse it under strict checking.
    type Listener = { call(...args: unknown[]): void }["call"];

    interface SetOptions {
      silent?: boolean;
      unset?: boolean;
      /**
       * A plain `set` is not judged. `save` turns this on by itself.
       */
      validate?: boolean;
    }

    interface RequestOptions extends SetOptions {
      /** Fields of the query of a read. */
      data?: object;
      /** Take the change over when the server has answered. */
      wait?: boolean;
      /**
       * Backbone puts its own function here before it calls `sync`, and takes the answer over in
       * it. A `sync` that never called it would leave the record as it was.
       */
      success?: Listener;
      error?: Listener;
    }

    class EventSource {
      on(events: string, listener: Listener): this;
      once(events: string, listener: Listener): this;
      off(events?: string | null, listener?: Listener): this;
      trigger(event: string, ...args: unknown[]): this;
      /**
       * The listening side remembers the bond, so its `stopListening` can end it without naming
       * the source.
       */
      listenTo(source: EventSource, events: string, listener: Listener): this;
      listenToOnce(source: EventSource, events: string, listener: Listener): this;
      stopListening(source?: EventSource, events?: string, listener?: Listener): this;
    }

    class Model<Attributes extends object = Record<string, unknown>> extends EventSource {
      constructor(attributes?: Partial<Attributes>, options?: { collection?: Collection });
      /**
       * Writing here directly bypasses `set`: no events, no judging, no mark of a change.
       */
      attributes: Partial<Attributes>;
      changed: Partial<Attributes>;
      /**
       * Given at construction, so a record can be told apart before it has an id.
       */
      cid: string;
      collection?: Collection;
      /**
       * Follows the "id" attribute at each `set`; undefined while the record is new.
       */
      id?: number | string;
      urlRoot?: string;
      url(): string;
      defaults(): Partial<Attributes>;
      get<Name extends keyof Attributes & string>(name: Name): Attributes[Name] | undefined;
      has(name: keyof Attributes & string): boolean;
      /**
       * One signature with a union of argument lists, not two overloads: `Parameters` would see
       * only the last overload, and the override in `Model` relies on getting both forms.
       */
      set<Name extends keyof Attributes & string>(
        ...args:
          | [attributes: Partial<Attributes>, options?: SetOptions]
          | [name: Name, value: Attributes[Name], options?: SetOptions]
      ): this;
      unset(name: keyof Attributes & string, options?: SetOptions): this;
      clear(options?: SetOptions): this;
      toJSON(): Partial<Attributes>;
      isNew(): boolean;
      isValid(): boolean;
      fetch(options?: RequestOptions): Promise<unknown>;
      /** False when the record is not valid. */
      save(
        attributes?: Partial<Attributes> | null,
        options?: RequestOptions,
      ): Promise<unknown> | false;
      /** False when the server never knew the record. */
      destroy(options?: RequestOptions): Promise<unknown> | false;
      protected _validate(attributes: Partial<Attributes> | null, options: SetOptions): boolean;
    }

    // The same method trick as in `Listener`, for comparing functions.
    type Comparator<Record> = string | { compare(a: Record, b: Record): number }["compare"];

    interface CollectionOptions<Record> {
      model?: new (attributes?: object) => Record;
      comparator?: Comparator<Record>;
    }

    class Collection<Record extends Model = Model> extends EventSource {
      /**
       * The options are applied before the records are added, which is why a subclass passes its
       * record class and order here.
       */
      constructor(records?: object[], options?: CollectionOptions<Record>);
      comparator?: Comparator<Record>;
      length: number;
      model: new (
        attributes?: object,
      ) => Record;
      models: Record[];
      /**
       * Callers have to handle both forms, as `Collection` does with its `typeof` test.
       */
      url: string | (() => string);
      /**
       * With `merge`, a record of the same id already held takes the new values and is the one
       * returned.
       */
      add(records: object, options?: SetOptions & { merge?: boolean }): Record;
      at(index: number): Record | undefined;
      get(id: number | string | Record): Record | undefined;
      remove(record: Record, options?: SetOptions): Record;
      reset(records?: object[], options?: SetOptions): Record[];
      /**
       * Records missing from the list are removed by default; `fetch` takes its answer over this
       * way.
       */
      set(records: object[], options?: SetOptions): Record[];
      /**
       * Throws when there is no comparator.
       */
      sort(options?: SetOptions): this;
      toJSON(): object[];
      fetch(options?: RequestOptions): Promise<unknown>;
    }

    interface ViewOptions {
      model?: Model;
      collection?: Collection;
      el?: Element;
      className?: string;
    }

    class View extends EventSource {
      /**
       * Sets up the element and binds the events, so the overridable methods below run before a
       * subclass has its fields.
       */
      constructor(options?: ViewOptions);
      cid: string;
      el: Element;
      className?: string;
      /** Method names or functions by "event selector". A method, as it is read before any field is set. */
      events(): Record<string, string | ((event: Event) => void)>;
      initialize(options?: ViewOptions): void;
      render(): this;
      remove(): this;
      /**
       * The selector is empty when the key in `events` names only an event.
       */
      delegate(event: string, selector: string, listener: (event: Event) => void): this;
      undelegateEvents(): this;
      protected _setElement(element: Element): void;
      protected _setAttributes(attributes: Record<string, string>): void;
    }
  }
  export default Backbone;
}
