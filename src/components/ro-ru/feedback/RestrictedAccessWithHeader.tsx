import { Header } from "@/components/ro-ru/header";
import { Container, Content, ContentMain } from "@/components/ro-ru/page";
import { RestrictedAccessBlankslate } from "./RestrictedAccessBlankslate";

/** A whole page that the user may not see: its title and the notice. */
export const RestrictedAccessWithHeader = ({ title }: { title: string }) => (
  <Container>
    <Header title={title} />
    <Content>
      <ContentMain fullWidth>
        <RestrictedAccessBlankslate />
      </ContentMain>
    </Content>
  </Container>
);
