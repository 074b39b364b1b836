import type { PayloadOf } from "./EventPayloads";

/** Written as methods, so that a callback may name the payload that it knows to expect. */
type Callback<Payload> = { call(payload: Payload): unknown }["call"];
type Listener = { call(payload?: unknown): unknown }["call"];

const channels = new Map<string, EventChannel>();

/** Lets parts of the page that share no parent talk to each other, latecomers included. */
export class EventChannel {
  readonly name: string;
  #listeners = new Map<string, Map<Listener, "always" | "once">>();
  #latestPayloads = new Map<string, unknown>();

  constructor(name: string) {
    this.name = name;
  }

  static getChannel(name: string): EventChannel {
    const channel = channels.get(name) ?? new EventChannel(name);
    channels.set(name, channel);
    return channel;
  }

  static getAllChannels(): EventChannel[] {
    return [...channels.values()];
  }

  /** Returns the function that unsubscribes the callback. */
  on<Event extends string>(event: Event, callback: Callback<PayloadOf<Event>>): () => void {
    const listeners = this.#listenersOf(event);
    if (!listeners.has(callback)) listeners.set(callback, "always");
    return () => this.off(event, callback);
  }

  /** For the next firing only, also if the callback was subscribed for all. */
  once<Event extends string>(event: Event, callback: Callback<PayloadOf<Event>>): () => void {
    this.#listenersOf(event).set(callback, "once");
    return () => this.off(event, callback);
  }

  off<Event extends string>(event: Event, callback: Callback<PayloadOf<Event>>): void {
    this.#listeners.get(event)?.delete(callback);
  }

  /** Runs the callback now if the event has ever been fired, else at its first firing. */
  after<Event extends string>(event: Event, callback: Callback<PayloadOf<Event>>): void {
    if (!this.#latestPayloads.has(event)) {
      this.once(event, callback);
      return;
    }
    const listener: Listener = callback;
    listener(this.#latestPayloads.get(event));
  }

  /** Calls the listeners at once; resolves to what became of each, or to nothing without any. */
  async fire<Event extends string>(
    event: Event,
    payload?: PayloadOf<Event>,
  ): Promise<PromiseSettledResult<unknown>[] | undefined> {
    const listeners = this.#listeners.get(event);
    const outcomes =
      listeners && [...listeners.keys()].map((each) => this.#run(event, each, payload));
    this.#latestPayloads.set(event, payload);
    return outcomes && Promise.allSettled(outcomes);
  }

  clear(): void {
    this.#listeners.clear();
    this.#latestPayloads.clear();
  }

  #listenersOf(event: string) {
    const listeners = this.#listeners.get(event) ?? new Map<Listener, "always" | "once">();
    this.#listeners.set(event, listeners);
    return listeners;
  }

  /** Async, so that a listener that throws ends as a rejection and stops nobody. */
  async #run(event: string, listener: Listener, payload: unknown) {
    const listeners = this.#listeners.get(event);
    if (listeners?.get(listener) === "once") listeners.delete(listener);
    return payload ? listener(payload) : listener();
  }
}
