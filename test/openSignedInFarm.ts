import { onTestFinished } from "vitest";
import { marketingClient } from "@/collection/graphql/clients";
import { authentication } from "@/context/auth";
import type { Role } from "../server/session/person.ts";
import { openFarm } from "./farm.ts";

/** A fresh sample farm, with the data client knowing who is signed in. It forgets all with the test. */
export const openSignedInFarm = async (role?: Role) => {
  const farm = await openFarm();
  await farm.signIn(role);
  await authentication();
  onTestFinished(async () => {
    await marketingClient.clearStore();
  });
  return farm;
};
