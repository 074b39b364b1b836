import { BlankSlate } from "@/components/ro-ru/display";
import { Container, Header } from "@/components/ro-ru/page";

interface PlaceholderProps {
  name: string;
}

/** A page that is not built yet. */
export const Placeholder = ({ name }: PlaceholderProps) => (
  <Container>
    <Header title={name} />
    <BlankSlate title="This page is not built yet" />
  </Container>
);
