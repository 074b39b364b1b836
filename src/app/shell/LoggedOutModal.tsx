/*
 * Draws the dialog that Shell puts over the page once the session has been invalidated. It keeps
 * no state and takes no props: Shell decides when it appears, and its refresh button loads the
 * whole program anew, which also drops everything held in memory.
 */
import { Button } from "@/components/ro-ru/button";
import { ColorPalette } from "@/components/ro-ru/colors";
import { Mixins, Spacing } from "@/components/ro-ru/constants";
import { PersistingError } from "@/components/ro-ru/contact";
import { Icon } from "@/components/ro-ru/icon";
import { Modal, ModalBody, ModalTitle } from "@/components/ro-ru/modal";
import { kitStyleSheet } from "@/components/ro-ru/styles/kitStyleSheet";
import { useWindow } from "@/hooks";

const styles = kitStyleSheet.create({
  body: { textAlign: "center" },
  icon: { height: Mixins.toRem(54), marginBottom: Spacing.small },
  refresh: { color: ColorPalette.blue, fontSize: "inherit", textDecoration: "underline" },
});

/** Over a page whose session the server has ended: only a reload leads on. */
export const LoggedOutModal = () => {
  // Taken as a whole object, because reload must be called on its location; pulled out as a bare
  // function it would throw.
  const { location } = useWindow();
  const { css } = kitStyleSheet;
  // No handler for closing is passed, in keeping with isFinal.
  return (
    <Modal isFinal width={520}>
      <ModalBody className={css(styles.body)}>
        <Icon icon="error" className={css(styles.icon)} />
        <ModalTitle style={{ margin: `0 0 ${Spacing.small}` }}>
          Oops! Something went wrong.
        </ModalTitle>
        <p>
          Please{" "}
          <Button link className={css(styles.refresh)} onClick={() => location.reload()}>
            refresh
          </Button>{" "}
          to log in again.
        </p>
        <PersistingError />
      </ModalBody>
    </Modal>
  );
};
