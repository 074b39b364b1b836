/*
 * Checks the text that describes an agreement's kind, with agreements read through the real hook
 * from a signed-in farm.
 */
import { openSignedInFarm } from "@test/openSignedInFarm";
import { renderScreen } from "@test/render";
import { screen } from "@testing-library/react";
import { expect, it } from "vitest";
import { useAgreements } from "@/collection/graphql/agreements";
import { AgreementRowSubtype } from "./AgreementRowSubtype";

/**
 * Shows each kind beside the agreement's summary, so one line of text ties the two together.
 * Nothing is rendered until the data has arrived.
 */
const List = ({ fields }: { fields?: number[] }) => {
  const { data } = useAgreements(fields);
  return data?.agreements.map((agreement) => (
    <p key={agreement.id}>
      <AgreementRowSubtype agreement={agreement} /> - {agreement.agreementSummary}
    </p>
  ));
};

it("tells the agreements on a field by their kinds", async () => {
  const farm = await openSignedInFarm();
  const [{ id }] = farm.records().list("Field", { name: "Larson Eighty" });
  renderScreen(<List fields={[id]} />);
  const text = "Base Rent, Yield Adjustment - $262 / ac, $15 / ac above 215";
  // Compares the text of the whole paragraph, so a third term or a "+ 1 more" would make it fail.
  expect((await screen.findByText(/Base Rent/)).textContent).toBe(text);
  expect(screen.queryByText(/Wind/)).toBeNull();
});

it("tells loans and other income too", async () => {
  await openSignedInFarm();
  // Without fields the list isn't narrowed, which brings in loans and revenue.
  renderScreen(<List />);
  expect(await screen.findByText("Fixed Rate Mortgage - $486,000 at 5.25%")).toBeDefined();
  expect(screen.getByText("Wind - $9,500 a year")).toBeDefined();
});
