/*
 * Holds a delete request on its way, cancels the question, then lets the request arrive and looks
 * whether the record is still there.
 */
import { openSignedInFarm } from "@test/openSignedInFarm";
import { screen } from "@testing-library/react";
import { userEvent } from "@testing-library/user-event";
import { expect, it } from "vitest";
import { deleteTransactions } from "@/collection/graphql/profit_and_loss";
import { settleGivenUp } from "@/lib/ajax";
import { confirm } from ".";

it("deletes nothing that was cancelled while it hung on a bad line", async () => {
  const farm = await openSignedInFarm();
  const user = userEvent.setup();
  const [{ id }] = farm.records().list("FinancialAccountTransaction");
  const arrive = farm.hold("DeleteAccountTransactions");
  const question = confirm({ action: () => deleteTransactions([id]) });
  // Attached before the clicks, so that the rejection already has a handler when Cancel causes it.
  // ask rejects without a value, hence undefined.
  const refusal = expect(question).rejects.toBeUndefined();
  await user.click(await screen.findByRole("button", { name: "OK" }));
  await expect.poll(() => farm.requests.at(-1)?.operation).toBe("DeleteAccountTransactions");
  await user.click(screen.getByRole("button", { name: "Cancel" }));
  await refusal;
  await settleGivenUp();
  arrive();
  // Gives a late deletion time to take effect; an immediate look could find the record too early.
  await new Promise((resolve) => setTimeout(resolve, 50));
  expect(farm.records().get("FinancialAccountTransaction", id)).toBeDefined();
});
