/*
 * Confirms in a dialog that an invitation went to an address, and asks whether to add somebody
 * else. It keeps no state and sends nothing, so what comes next is up to the two handlers it is
 * given.
 */
import { Button } from "@/components/ro-ru/button";
import { Spacing, Typography } from "@/components/ro-ru/constants";
import { CloseX } from "@/components/ro-ru/icon";
import { Modal, ModalBody, ModalFooter, ModalHeader, ModalTitle } from "@/components/ro-ru/modal";
import { Cluster } from "@/components/ro-ru/page";
import { kitStyleSheet } from "@/components/ro-ru/styles/kitStyleSheet";
import { styles as settingsStyles } from "@/components/settings";

/**
 * An address can be one long word without spaces. With overflowWrap it breaks inside the dialog
 * instead of running out of it.
 */
const styles = kitStyleSheet.create({
  header: { justifyContent: "flex-end" },
  news: { alignItems: "center", display: "flex", gap: Spacing.regular, overflowWrap: "anywhere" },
});

/**
 * A plain object, because the title takes it as an inline style. Without the const assertion
 * textAlign would widen to string, which the style type refuses.
 */
const question = {
  fontWeight: Typography.weights.bold,
  margin: `${Spacing.xlarge} 0 ${Spacing.regular}`,
  textAlign: "center",
} as const;

interface InviteSuccessProps {
  newEmail: string;
  /**
   * Called by the cross and by "Not now". The dialog does not hide itself, so the caller has to
   * stop rendering it.
   */
  handleDoneClick: () => void;
  handleYesClick: () => void;
}

/** Tells whom the server has just invited, and asks for the next one. */
export const InviteSuccess = ({
  handleDoneClick,
  handleYesClick,
  newEmail,
}: InviteSuccessProps) => {
  const { css } = kitStyleSheet;
  return (
    <Modal width={500}>
      <ModalHeader className={css(styles.header)}>
        <CloseX onClick={handleDoneClick} />
      </ModalHeader>
      <ModalBody>
        <div className={css(styles.news)}>
          <img
            alt="Invite successful"
            height={60}
            src="/images/invite/email-illustration.svg"
            width={83}
          />
          <span>
            An invitation was sent to{" "}
            <span className={css(settingsStyles.blueText)}>{newEmail}</span>
          </span>
        </div>
        <ModalTitle style={question}>Add another person to your farm?</ModalTitle>
      </ModalBody>
      <ModalFooter>
        <Cluster end>
          <Button onClick={handleDoneClick}>Not now</Button>
          <Button color="primary" onClick={handleYesClick}>
            Yes
          </Button>
        </Cluster>
      </ModalFooter>
    </Modal>
  );
};
