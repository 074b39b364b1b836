/*
 * Checks how getExampleCode cuts examples out of a source text, using a small made-up file.
 */
import { expect, it } from "vitest";
import { getExampleCode } from "./getExampleCode";

/**
 * The two titles stand differently on purpose: one beside its tag, the other on its own line
 * before a note.
 */
const source = `const Counter = () => {
  const [count, setCount] = useState(0);
  return <Button onClick={() => setCount(count + 1)}>{count}</Button>;
};

export const ButtonExamples = () => (
  <>
    <Example title="Colours">
      <Button color="primary">
        Save
      </Button>
    </Example>
    <Example
      title="With a state"
      note="Click it"
    >
      <Counter />
    </Example>
  </>
);
`;

it("cuts an example out of its file, with the components that it draws", () => {
  // The six spaces that the lines share are removed, so "Save" keeps two of its eight.
  expect(getExampleCode(source, "Colours")).toBe('<Button color="primary">\n  Save\n</Button>');
  expect(getExampleCode(source, "With a state")).toBe(
    `${source.slice(0, source.indexOf("\n\nexport"))}\n\n<Counter />`,
  );
});
