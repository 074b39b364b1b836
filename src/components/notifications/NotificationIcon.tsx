import { UIColors } from "@/components/ro-ru/colors";
import { Mixins } from "@/components/ro-ru/constants";
import { Icon } from "@/components/ro-ru/icon";
import { kitStyleSheet } from "@/components/ro-ru/styles/kitStyleSheet";

const bell = { color: UIColors.medium, cursor: "pointer" };

const styles = kitStyleSheet.create({
  // The mark of new alerts takes room in the glyph, so that one is drawn larger.
  active: { ...bell, width: Mixins.toRem(48), "& circle": { fill: UIColors.red } },
  inactive: { ...bell, width: Mixins.toRem(32), margin: 8 },
});

/** The bell, with a mark while there are alerts. */
export const NotificationIcon = ({ count }: { count?: number }) =>
  count ? (
    <Icon icon="alertActive" title="Alerts" className={kitStyleSheet.css(styles.active)} />
  ) : (
    <Icon icon="alertInactive" title="Alerts" className={kitStyleSheet.css(styles.inactive)} />
  );
