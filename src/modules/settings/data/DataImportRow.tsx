import type { ReactNode } from "react";
import type { IconName } from "@/components/ro-ru/icon";
import {
  Container,
  Content,
  DataRowContentContainer,
  StyledIcon,
  StyledText,
} from "@/components/settings";

interface DataImportRowProps {
  title: string;
  copy: string;
  icon: IconName;
  /** The buttons. */
  children: ReactNode;
}

/** One kind of data, and how it comes in and goes out. */
export const DataImportRow = ({ children, copy, icon, title }: DataImportRowProps) => (
  <Container>
    <Content>
      <StyledIcon icon={icon} />
      <StyledText>
        <strong>{title}</strong>
        <br />
        {copy}
      </StyledText>
    </Content>
    <DataRowContentContainer>{children}</DataRowContentContainer>
  </Container>
);
