interface Enumeration {
  name: string;
  values: readonly { data: string }[];
}

type ReadEnumerations = () => readonly Enumeration[] | null | undefined;

let read: ReadEnumerations = () => null;

/** Tells the rules where the server's enumerations are kept. They are read anew for each value. */
export const provideEnumerations = (source: ReadEnumerations) => {
  read = source;
};

/** Nothing until the server's answer has come. */
export const readEnumerations: ReadEnumerations = () => read();
