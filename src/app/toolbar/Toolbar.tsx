import styled from "@emotion/styled";
import { UserMenu } from "@/app/user-menu";
import { NotificationMenu } from "@/components/notifications";
import { Mixins } from "@/components/ro-ru/constants";

const Row = styled.div({
  // The panels that open from it are placed by it.
  position: "relative",
  display: "flex",
  alignItems: "center",
  justifyContent: "flex-end",
  gap: Mixins.toRem(5),
  // As high as the user's icon: the larger bell must not move the header's rule.
  height: Mixins.toRem(40),
  whiteSpace: "nowrap",
  "@media print": { display: "none" },
});

/** The alerts and the user's menu, for page headers and the phone's header. */
export const Toolbar = () => (
  <Row>
    <NotificationMenu />
    <UserMenu />
  </Row>
);
