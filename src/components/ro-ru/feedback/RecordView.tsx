import type { ReactNode } from "react";
import type { Reading } from "@/collection/graphql/useReading";
import { Container, Header } from "@/components/ro-ru/page";
import { ReadingView, type ReadingViewProps } from "./ReadingView";
import { Redirect } from "./Redirect";

type Found<Data> = { [Name in keyof Data]: NonNullable<Data[Name]> };

interface RecordViewProps<Data> extends Omit<ReadingViewProps<Data>, "children" | "of"> {
  of: Pick<Reading<Data>, "data" | "hasFailed" | "isUnknown" | "readAgain">;
  /** The address of the list, to which those are led who ask for a record that there is not. */
  list: string;
  /** Tells them why. */
  notice?: string;
  /** Heads the page while there is no record that draws it. Without one the view stands in a page. */
  title?: string;
  children: (data: Found<Data>) => ReactNode;
}

const isFound = <Data,>(data: Data): data is Data & Found<Data> =>
  !Object.values(Object(data)).includes(null);

/** Shows the record that an address names, or leads to the list if there is none. */
export const RecordView = <Data,>({
  children,
  list,
  notice,
  title,
  ...reading
}: RecordViewProps<Data>) => {
  const redirect = <Redirect notice={notice} to={list} />;
  if (reading.of.isUnknown) return redirect;

  const view = (
    <ReadingView {...reading}>{(data) => (isFound(data) ? children(data) : redirect)}</ReadingView>
  );
  if (reading.of.data || title === undefined) return view;
  return (
    <Container>
      <Header title={title} />
      {view}
    </Container>
  );
};
