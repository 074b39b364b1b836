/*
 * Raises the first letter of a text and sets a help tip beside it; on paper the `screenOnly` style
 * hides the tip, so that the text alone is printed.
 */
import { upperFirst } from "lodash-es";
import { HelpTip } from "@/components/ro-ru/help-tip";
import { kitStyleSheet } from "@/components/ro-ru/styles/kitStyleSheet";
import { tableStyles } from "./tableStyles";

interface TextHelpTooltipProps {
  text: string;
  message: string;
}

/** A text with a question mark, which explains it. */
export const TextHelpTooltip = ({ message, text }: TextHelpTooltipProps) => (
  <span className={kitStyleSheet.css(tableStyles.helpText)}>
    {upperFirst(text)}
    <span className={kitStyleSheet.css(tableStyles.screenOnly)}>
      <HelpTip message={message} />
    </span>
  </span>
);
