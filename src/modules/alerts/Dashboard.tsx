/*
 * Draws the alerts page from what withNotifications passes in: the alerts as data, and the
 * functions to dismiss one or all of them. It holds no state of its own; data and the single
 * dismissal go to the list, the other to the controls in the header.
 */
import { type NotificationsProps, withNotifications } from "@/collection/graphql/notifications";
import { Disclaimer } from "@/components/marketing";
import { NotificationControls, NotificationList } from "@/components/notifications";
import { Mixins } from "@/components/ro-ru/constants";
import { Container, Content, ContentMain, Header } from "@/components/ro-ru/page";
import { kitStyleSheet } from "@/components/ro-ru/styles/kitStyleSheet";
import { phone } from "@/components/ro-ru/styles/mediaQueries";

/**
 * On a phone the controls are taken out of the header's flow and pinned to the top right, so they
 * take no room there.
 */
const styles = kitStyleSheet.create({
  controls: { [phone]: { position: "absolute", top: 6, right: 0 } },
});

/** All alerts of the user. */
export const Dashboard = withNotifications(
  ({ data, dismissNotification, dismissAllNotifications }: NotificationsProps) => (
    <Container>
      <Header title="Alerts">
        <div className={kitStyleSheet.css(styles.controls)}>
          <NotificationControls {...{ dismissAllNotifications }} size={Mixins.toRem(28)} />
        </div>
      </Header>
      <Content>
        <ContentMain fullWidth>
          <div>
            <NotificationList {...{ data, dismissNotification }} />
          </div>
          {/* Before the alerts stand it would only jump down. */}
          {!data.loading && <Disclaimer />}
        </ContentMain>
      </Content>
    </Container>
  ),
);
