/*
 * Renders note cards against a test farm and checks their text, link and media classes. Both tests
 * spread the same base note and override only what they need, and sign in before they read records
 * or render.
 */
import { openFarm } from "@test/farm";
import { renderScreen } from "@test/render";
import { screen } from "@testing-library/react";
import { expect, it } from "vitest";
import type { BasicNoteFragment } from "@/collection/graphql/generated";
import { NoteCard } from ".";

const photo = (name: string) => ({ filepickerId: name, s3Id: name });

const note: BasicNoteFragment = {
  __typename: "Note",
  created: "",
  cropId: null,
  date: "2024-05-07",
  enterpriseId: 1,
  fieldId: null,
  geometry: { type: "Point", coordinates: [-93.5, 42] },
  id: 12,
  images: null,
  notes: "Wet corner",
  people: [],
  updated: "",
};

it("names the people by itself once they can be read", async () => {
  const farm = await openFarm();
  await farm.signIn();
  const [{ firstName, id }] = farm.records().list<{ firstName: string }>("Person");
  // Has to come before rendering, so that the first request for people fails; the returned
  // function lifts the failure.
  const mend = farm.fail("GET /v2.0/api/people");
  renderScreen(<NoteCard fieldName="" note={{ ...note, people: [id] }} />);
  // The link is already there without the name, so failed people don't keep the note from showing.
  expect((await screen.findByRole("link")).textContent).not.toContain(firstName);
  mend();
  // Coming back online is what prompts the new request; the card isn't rendered again by the test.
  window.dispatchEvent(new Event("online"));
  await screen.findByText(new RegExp(firstName));
});

it("tells who was where and when, with the place and every picture", async () => {
  const farm = await openFarm();
  await farm.signIn();
  const people = farm.records().list<{ firstName: string; lastName: string }>("Person");
  // The card below lists these two in reverse with the unknown id 1 between them, so the expected
  // text proves that names follow the note's order and that an id without a person leaves no gap
  // or extra comma.
  const [ruth, ana] = people;
  const images = Array.from({ length: 8 }, (_, index) => photo(`picture${index}`));
  const { container } = renderScreen(
    <>
      <NoteCard fieldName="Home Quarter" note={{ ...note, images, people: [ana.id, 1, ruth.id] }} />
      <NoteCard fieldName="" note={{ ...note, geometry: null, notes: null }} />
    </>,
  );

  const [full, bare] = await screen.findAllByRole("link");
  expect(full.getAttribute("href")).toBe("#scouting/12");
  expect(full.textContent?.trim()).toBe(
    `Wet corner${ana.firstName} ${ana.lastName}, ${ruth.firstName} ${ruth.lastName} at Home Quarter - 05/07/2024`,
  );
  // With no text, people or field, only the separator and the date remain.
  expect(bare.textContent).toBe(" - 05/07/2024");

  const [media, noMedia] = container.querySelectorAll(".maps-and-images");
  expect([...media.classList]).toEqual(
    expect.arrayContaining(["has-map", "has-image", "num-pics-more"]),
  );
  // One image more than the eight pictures, as the place is drawn too.
  expect(media.querySelectorAll("img")).toHaveLength(9);
  expect([...noMedia.classList]).toEqual(
    expect.arrayContaining(["no-map", "no-image", "num-pics-none"]),
  );
  expect(noMedia.children).toHaveLength(0);
});
