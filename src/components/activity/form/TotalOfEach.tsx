import { UIColors } from "@/components/ro-ru/colors";
import { Typography } from "@/components/ro-ru/constants";
import { kitStyleSheet } from "@/components/ro-ru/styles/kitStyleSheet";

const { note } = kitStyleSheet.create({
  note: { color: UIColors.quiet, fontSize: Typography.sizes.mn },
});

/** Stands below a total while several fields are chosen: it isn't shared out among them. */
export const TotalOfEach = () => (
  <div className={kitStyleSheet.css(note)}>Each field gets this amount.</div>
);
