import { cx } from "@emotion/css";
import { kitStyleSheet, type StyleRule } from "@/components/ro-ru/styles/kitStyleSheet";
import { BackLink, type BackLinkProps } from "./BackLink";
import { HeaderDescription, type HeaderDescriptionProps } from "./HeaderDescription";
import { HeaderFrame, type HeaderFrameProps } from "./HeaderFrame";
import { headerStyles } from "./headerStyles";

type HeaderProps = HeaderFrameProps &
  Partial<BackLinkProps> &
  Partial<HeaderDescriptionProps> & {
    /** Without a title no heading is drawn, nor its back arrow and description. */
    title?: string;
    /** The heading gets this class and this style. */
    className?: string;
    style?: StyleRule;
  };

/** The head of a page: its title and controls, and the application's toolbar. */
export const Header = ({
  title,
  backLink,
  description,
  className,
  style,
  ...frame
}: HeaderProps) => {
  const look = kitStyleSheet.css(
    headerStyles.h1,
    backLink && headerStyles.h1_wBackLink,
    frame.mobile && headerStyles.h1_mobile,
    !frame.children && !frame.mobile && headerStyles.h1_alone,
    style,
  );
  return (
    <HeaderFrame
      {...frame}
      heading={
        title && (
          <h1 className={cx(look, className)}>
            {backLink && <BackLink backLink={backLink} />}
            <span className={kitStyleSheet.css(headerStyles.h1_fieldName)} title={title}>
              {title}
            </span>
            {description && <HeaderDescription description={description} mobile={frame.mobile} />}
          </h1>
        )
      }
    />
  );
};
