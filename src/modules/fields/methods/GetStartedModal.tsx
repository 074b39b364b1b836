/*
 * Shows a dialog that pictures two ways of putting a field on the map, with an "or" between them.
 * Nothing is chosen here: the ways are plain pictures with captions and can't be clicked. The
 * close icon and the Get Started button both call onClose, so the parent decides whether the
 * dialog stays and what follows.
 */
import { Button } from "@/components/ro-ru/button";
import { Borders, Spacing, Typography } from "@/components/ro-ru/constants";
import { CloseX } from "@/components/ro-ru/icon";
import { Modal, ModalBody, ModalFooter, ModalHeader, ModalTitle } from "@/components/ro-ru/modal";
import { kitStyleSheet } from "@/components/ro-ru/styles/kitStyleSheet";

/**
 * Both ways have flex 1 and share equally the width that the middle column leaves. The row
 * stretches that column to the height of its neighbours, and the two dividers split what the "or"
 * leaves of it, which keeps the word centred.
 */
const styles = kitStyleSheet.create({
  ways: { display: "flex", justifyContent: "center", padding: `${Spacing.regular} 0` },
  way: { flex: 1, textAlign: "center" },
  name: {
    fontSize: Typography.sizes.sm,
    fontWeight: Typography.weights.medium,
    letterSpacing: "0.06em",
    margin: `0 0 ${Spacing.regular}`,
    textTransform: "uppercase",
  },
  middle: { alignItems: "center", display: "flex", flexDirection: "column", gap: Spacing.xsmall },
  divider: { borderLeft: Borders.regular, flex: 1 },
  footer: { display: "flex", justifyContent: "center" },
});

interface WayProps {
  /**
   * Passed in normal case, since the style turns it into capitals.
   */
  name: string;
  picture: string;
}

/**
 * The picture has an empty alt because the name above already says what it shows, so screen
 * readers skip it.
 */
const Way = ({ name, picture }: WayProps) => {
  const { css } = kitStyleSheet;
  return (
    <div className={css(styles.way)}>
      <p className={css(styles.name)}>{name}</p>
      <img alt="" src={picture} width={130} />
    </div>
  );
};

/** Introduces the map on which a farm's first field is added. */
export const GetStartedModal = ({ onClose }: { onClose: () => void }) => {
  const { css } = kitStyleSheet;
  return (
    <Modal width={600}>
      <ModalHeader>
        <ModalTitle style={{ lineHeight: 1.3 }}>Two Ways to Add Your Field</ModalTitle>
        <CloseX onClick={onClose} />
      </ModalHeader>
      <ModalBody style={{ borderBottom: "none" }}>
        <div className={css(styles.ways)}>
          <Way name="Select A Shape" picture="/images/map/select-shape@2x.png" />
          <div className={css(styles.middle)}>
            <span className={css(styles.divider)} />
            or
            <span className={css(styles.divider)} />
          </div>
          <Way name="Draw Your Own" picture="/images/map/draw-shape@2x.png" />
        </div>
      </ModalBody>
      <ModalFooter>
        <div className={css(styles.footer)}>
          <Button color="primary" size="lg" onClick={onClose}>
            Get Started
          </Button>
        </div>
      </ModalFooter>
    </Modal>
  );
};
