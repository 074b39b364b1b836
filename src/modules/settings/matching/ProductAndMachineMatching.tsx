/*
 * Shows the product matches as a grid of cards, or a blank slate when there are none, and opens an
 * editor for the card that was chosen. A card only reports the click; the chosen match is kept
 * here and handed to the modal, whose code is loaded separately.
 */
import { useState } from "react";
import { ReadingView } from "@/components/ro-ru/feedback";
import { loadModal } from "@/components/ro-ru/modal";
import { MatchGrid, ResponsiveHeading, SectionContainer, StyledText } from "@/components/settings";
import { ProductMatchBlankSlate } from "./ProductMatchBlankSlate";
import { ProductMatchCard } from "./ProductMatchCard";
import { type ProductMatch, useSortedProductMatches } from "./useSortedProductMatches";

const ProductMatchModal = loadModal(
  async () => (await import("./ProductMatchModal")).ProductMatchModal,
);

/** What the farm's machines call its inputs, and the products that are meant. */
export const ProductAndMachineMatching = () => {
  // Holds the match as it was when clicked. The modal stands outside `ReadingView`, so it does not
  // depend on the list being shown, and closes when this is `undefined` again.
  const [edited, setEdited] = useState<ProductMatch>();
  return (
    <SectionContainer>
      <ResponsiveHeading>Input Matching</ResponsiveHeading>
      <StyledText>To finalize activities, please find a match for unidentified inputs.</StyledText>
      <ReadingView of={useSortedProductMatches()} subject="Your inputs' names">
        {(matches) =>
          matches.length ? (
            <MatchGrid>
              {matches.map((match) => (
                <ProductMatchCard key={match.id} match={match} onEdit={() => setEdited(match)} />
              ))}
            </MatchGrid>
          ) : (
            <ProductMatchBlankSlate />
          )
        }
      </ReadingView>
      {edited && <ProductMatchModal onClose={() => setEdited(undefined)} productMatch={edited} />}
    </SectionContainer>
  );
};
