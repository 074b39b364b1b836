/*
 * Draws the page that stands where content could not be drawn, and is what ErrorBoundary shows by
 * default. The props go on unchanged to ErrorContainer, which settles height and padding.
 * `isNative()` decides how the reader gets out: the phone app offers a link and a button that
 * reload, a browser gets the advice to refresh.
 */
import { Button } from "@/components/ro-ru/button";
import { Spacing } from "@/components/ro-ru/constants";
import { PersistingError } from "@/components/ro-ru/contact";
import { IconContainer } from "@/components/ro-ru/icon";
import { kitStyleSheet } from "@/components/ro-ru/styles/kitStyleSheet";
import { useWindow } from "@/hooks";
import { isNative } from "@/mobile";
import { ErrorContainer, type ErrorContainerProps } from "./ErrorContainer";

const styles = kitStyleSheet.create({ icon: { marginBottom: Spacing.regular } });

/** What stands in place of content that could not be drawn. */
export const ErrorComponent = (props: ErrorContainerProps) => {
  // `reload` is called on `location` inside an arrow function, since the browser's method fails
  // once it is detached from its object.
  const { location } = useWindow();
  const reload = () => location.reload();
  const isPhoneApp = isNative();

  return (
    <ErrorContainer {...props}>
      <IconContainer icon="error" size="xxxlarge" className={kitStyleSheet.css(styles.icon)} />
      <h1>Oops! Something went wrong.</h1>
      {isPhoneApp ? (
        <p>
          Please try{" "}
          <Button color="primary" link onClick={reload}>
            reloading
          </Button>
          .
        </p>
      ) : (
        <p>Please try refreshing your browser.</p>
      )}
      <PersistingError> so we can work on a fix.</PersistingError>
      <p>In the meantime, you can navigate to other pages in the Graindel Zuvu app.</p>
      {isPhoneApp && (
        <Button color="primary" link onClick={reload}>
          Reload app
        </Button>
      )}
    </ErrorContainer>
  );
};
