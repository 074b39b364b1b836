/*
 * Makes a child throw inside `ErrorBoundary` and checks the report, the standard error page, the
 * reset by key and the caller's own fallback. The reporter is mocked, so calls to it can be
 * counted.
 */
import { render, screen } from "@testing-library/react";
import { beforeEach, expect, it, vi } from "vitest";
import { captureException } from "@/lib/errors/report";
import { ErrorBoundary } from "./ErrorBoundary";

vi.mock("@/lib/errors/report", () => ({ captureException: vi.fn() }));

const failure = new Error("no such crop");
const Failing = () => {
  throw failure;
};

beforeEach(() => {
  // React logs errors that a boundary catches; this keeps them out of the test output.
  vi.spyOn(console, "error").mockImplementation(() => {});
  // The mock is shared by the tests, so its calls would otherwise add up.
  vi.mocked(captureException).mockClear();
});

it("reports a failure once and shows the error page until another page is displayed", () => {
  const page = (resetKey: number, content: React.ReactNode) => (
    <ErrorBoundary resetKey={resetKey}>{content}</ErrorBoundary>
  );
  const { rerender } = render(page(1, <Failing />));
  screen.getByRole("heading", { name: "Oops! Something went wrong." });
  expect(screen.getByText(/If this error/).textContent).toBe(
    "If this error persists, please let us know by contacting our support team so we can work on a fix.",
  );
  // With the same key the failure must not be reported again.
  rerender(page(1, <Failing />));
  expect(vi.mocked(captureException).mock.calls.map(([error]) => error)).toEqual([failure]);

  // A new key clears the failure, so the new content is drawn.
  rerender(page(2, "Fields"));
  expect(document.body.textContent).toBe("Fields");
});

it("draws the caller's fallback, which may be nothing", () => {
  const { container } = render(
    <>
      <ErrorBoundary fallback={() => null}>
        <Failing />
      </ErrorBoundary>
      <ErrorBoundary fallback="No rain data">
        <Failing />
      </ErrorBoundary>
    </>,
  );
  // The null fallback adds no text, not even the standard page.
  expect(container.textContent).toBe("No rain data");
});
