/*
 * Lays out a connection's logo, text and actions, with an alert above them while an enabled
 * connection has a status other than "OK". The caller passes the actions as children, and
 * IntegrationStatus words the alert.
 */
import type { ReactNode } from "react";
import { Button } from "@/components/ro-ru/button";
import { Icon } from "@/components/ro-ru/icon";
import {
  BorderedContainer,
  Container,
  Content,
  DataRowContentContainer,
  IntegrationImage,
  StyledLogo,
  StyledText,
  TopErrorText,
} from "@/components/settings";
import { useBoolean } from "@/hooks";
import type { Integration } from "./Integration";
import { IntegrationStatus } from "./IntegrationStatus";

interface CommonIntegrationDataRowProps {
  integration: Integration;
  copy: string;
  imgSrc: string;
  /** Greys the logo. */
  imgDisabled?: boolean;
  /** What can be done with the connection. */
  children?: ReactNode;
}

/** A connection: whose it is, what it is for, and what is wrong with it. */
export const CommonIntegrationDataRow = ({
  children,
  copy,
  imgDisabled = false,
  imgSrc,
  integration: { enabled, id, name, status },
}: CommonIntegrationDataRowProps) => {
  // The dismissal lives as long as the mounted row. It isn't tied to a status, so another trouble
  // that comes up meanwhile stays hidden too, and a remount shows the alert again.
  const [isDismissed, { on: dismiss }] = useBoolean();
  // A disabled connection raises no alert whatever its status: enabled with "UNAUTHENTICATED"
  // gives true, disabled with the same status gives false.
  const isTroubled = enabled && status !== null && status !== "OK";
  return (
    <BorderedContainer>
      {isTroubled && !isDismissed && (
        <TopErrorText role="alert">
          <Icon icon="warningOutline" />
          <IntegrationStatus id={id} status={status} />
          <Button icon="close" link onClick={dismiss} />
        </TopErrorText>
      )}
      <Container>
        <Content>
          <StyledLogo>
            <IntegrationImage alt={name} disabled={imgDisabled} src={imgSrc} />
          </StyledLogo>
          <StyledText>{copy}</StyledText>
        </Content>
        <DataRowContentContainer>{children}</DataRowContentContainer>
      </Container>
    </BorderedContainer>
  );
};
