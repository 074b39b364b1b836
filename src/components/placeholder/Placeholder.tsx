/*
 * Draws a titled page with a fixed notice and a Back button that calls History.back, so the title
 * is all that a caller supplies.
 */
import { Button } from "@/components/ro-ru/button";
import { BlankSlate } from "@/components/ro-ru/display";
import { Container, Header } from "@/components/ro-ru/page";
import { History } from "@/lib/history";

interface PlaceholderProps {
  name: string;
}

/** A page that is not built yet. */
export const Placeholder = ({ name }: PlaceholderProps) => (
  <Container>
    <Header title={name} />
    <BlankSlate title="This page is not built yet">
      <Button color="primary" hollow onClick={() => History.back()}>
        Back
      </Button>
    </BlankSlate>
  </Container>
);
