import type { CurrentUser } from "@/collection/graphql/generated";
import { fileClient } from "@/components/ra-di";
import type { FlagUser } from "@/lib/flags";

type KnownUser = Pick<CurrentUser, "id" | "name" | "email" | "icon">;

/** What the flag service may decide by. Nothing else about the person starts it anew. */
export const getFlagUser = (user: KnownUser | null | undefined): FlagUser | null =>
  user
    ? {
        key: String(user.id),
        name: user.name,
        email: user.email,
        ...(user.icon && { avatar: fileClient.getUrl(user.icon) }),
      }
    : null;
