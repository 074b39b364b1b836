/*
 * Draws the gallery's navigation, one link for each entry of `sections`. The current entry is
 * found by identity, so `current` must be an object out of that array and not a copy. That link
 * gets `aria-current`, which also styles it, and the ref that scrolls it into view.
 */
import { GreyColors, UIColors } from "@/components/ro-ru/colors";
import { BorderRadius, Spacing, Typography } from "@/components/ro-ru/constants";
import { kitStyleSheet } from "@/components/ro-ru/styles/kitStyleSheet";
import { type GallerySection, sections } from "./sections";

/**
 * Below 60em the sticky column turns into a row. There `flexShrink: 0` and `nowrap` keep the links
 * at full width, so that they overflow and the row can scroll.
 */
const styles = kitStyleSheet.create({
  list: {
    position: "sticky",
    top: Spacing.regular,
    display: "flex",
    flexDirection: "column",
    gap: Spacing.xxxsmall,
    "@media (max-width: 60em)": {
      position: "static",
      flexDirection: "row",
      gap: Spacing.xsmall,
      overflowX: "auto",
      paddingBottom: Spacing.regular,
    },
  },
  link: {
    flexShrink: 0,
    padding: `${Spacing.xsmall} ${Spacing.small}`,
    borderRadius: BorderRadius.medium,
    color: UIColors.regular,
    "@media (max-width: 60em)": { whiteSpace: "nowrap" },
    ":hover": { backgroundColor: GreyColors.smoke97, textDecoration: "none" },
    '&[aria-current="page"]': {
      backgroundColor: GreyColors.smoke95,
      fontWeight: Typography.weights.medium,
    },
  },
});

/** On phones the list scrolls sideways. The page itself stays at its top. */
const bringIntoView = (link: HTMLElement | null) => {
  // React also calls a ref callback with null when the link is detached, and then there is nothing
  // to scroll.
  const list = link?.parentElement;
  if (!list) return;
  // In the static phone layout both offsets count from the same ancestor, so their difference is
  // the link's place in the list. With a link at 520, 100 wide, and a list at 20, the middle is
  // 550; a list 300 wide then scrolls to 400. The browser clamps values beyond either end.
  const middle = link.offsetLeft - list.offsetLeft + link.offsetWidth / 2;
  list.scrollLeft = middle - list.clientWidth / 2;
};

/** The way to every section of the gallery. */
export const SectionList = ({ current }: { current: GallerySection }) => (
  <nav aria-label="Components" className={kitStyleSheet.css(styles.list)}>
    {sections.map((section) => (
      <a
        key={section.id}
        ref={section === current ? bringIntoView : undefined}
        href={`#demo/kit?section=${section.id}`}
        aria-current={section === current ? "page" : undefined}
        className={kitStyleSheet.css(styles.link)}
      >
        {section.title}
      </a>
    ))}
  </nav>
);
