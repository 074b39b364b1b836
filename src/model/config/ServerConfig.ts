import { mapKeys, pick, snakeCase } from "lodash-es";
import { restClient } from "@/collection/graphql/clients";
import { getUserConfig } from "@/collection/graphql/userConfig";
import { inOrder } from "@/lib/saving";
import { Model } from "@/model/base";

/** The user's screen choices as this page knows them, under their names on the wire. */
const readUserConfig = (): Record<string, unknown> => {
  const cached = restClient.readQuery({ query: getUserConfig })?.userConfig;
  const { __typename, ...choices } = cached ?? {};
  return mapKeys(choices, (_, name) => snakeCase(name));
};

/** What the server remembers of the user's choices, as the banners that were closed. */
export class ServerConfig extends Model {
  user_id?: number;
  enterprise_id?: number | null;
  #reading?: Promise<unknown>;
  #isRead = false;

  override url(): string {
    return "/config";
  }

  /** A failed read leaves the record empty until a save tries again. */
  hydrate({ id, enterpriseId }: { id: number; enterpriseId: number | null }): void {
    this.user_id = id;
    this.enterprise_id = enterpriseId;
    this.read().catch(() => {});
  }

  /** Reads the record once; after a failure the next call tries again. */
  read(): Promise<unknown> {
    this.#reading ??= this.fetch({ silent: true }).then(
      () => {
        this.#isRead = true;
      },
      (failure) => {
        this.#reading = undefined;
        throw failure;
      },
    );
    return this.#reading;
  }

  /** A choice made before the record was read holds over what the server knew. */
  parse(answer: Record<string, unknown>): Record<string, unknown> {
    return this.#isRead ? answer : { ...answer, ...this.attributes };
  }

  /** Sends the whole record, so it must have been read first. */
  override save(): Promise<unknown> {
    // A reading that was under way before may have failed just now.
    const reading = this.read().catch(() => this.read());
    const send = () => {
      // The screens save their choices to the same record without telling this one.
      this.set(pick(readUserConfig(), Object.keys(this.attributes)), { silent: true });
      return super.save();
    };
    // One of those may be on its way. It is only known once it is stored.
    const saving = reading.then(() => inOrder("user config", async () => send()));
    saving.catch(() => {});
    return saving;
  }
}
