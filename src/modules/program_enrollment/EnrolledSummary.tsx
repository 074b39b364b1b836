/*
 * Tells a farm that has already shared its fields where to look them up, and lists the advisors it
 * can ask. The fixed text is drawn at once, while the list hangs on a reading that the caller has
 * started: `ReadingView` hands its data to the function inside.
 */
import type { GetAllOstrandAdvisorsQuery } from "@/collection/graphql/generated";
import type { Reading } from "@/collection/graphql/useReading";
import { enrollmentStyles } from "@/components/enrollment";
import { ReadingView } from "@/components/ro-ru/feedback";
import { kitStyleSheet } from "@/components/ro-ru/styles/kitStyleSheet";

/** For farms that share their fields already. */
export const EnrolledSummary = ({
  advisors,
}: {
  /**
   * Comes as the whole reading and not as a bare list, so that `ReadingView` can tell its states
   * apart. The emails are the keys of the list, so no two advisors may share one.
   */
  advisors: Reading<GetAllOstrandAdvisorsQuery>;
}) => {
  const { css } = kitStyleSheet;
  return (
    <>
      <h1 className={css(enrollmentStyles.heading)}>
        Your information and field boundaries have been shared with Ostrand, please refer to your
        confirmation email to view your shared fields.
      </h1>
      <hr />
      <p className={css(enrollmentStyles.copy)}>
        If you have questions regarding what you have shared with Ostrand, please contact your
        advisor.
      </p>
      <ReadingView of={advisors} subject="The advisors">
        {({ getAllOstrandAdvisors }) => (
          <div className={css(enrollmentStyles.columns)}>
            {getAllOstrandAdvisors.map(({ email, name, phone }) => (
              <section key={email} className={css(enrollmentStyles.choice)}>
                <h3>{name}</h3>
                <p>
                  <a className={css(enrollmentStyles.blueText)} href={`mailto:${email}`}>
                    {email}
                  </a>
                </p>
                <p>{phone}</p>
              </section>
            ))}
          </div>
        )}
      </ReadingView>
      <hr />
    </>
  );
};
