/** What React tells its developer tools of a drawn thing, as far as it is read here. */
interface Fiber {
  alternate: Fiber | null;
  child: Fiber | null;
  flags: number;
  sibling: Fiber | null;
  stateNode: unknown;
  type: unknown;
}

declare global {
  interface Window {
    /** The cards of which any part was drawn again. */
    redrawnCards: Set<unknown>;
    __REACT_DEVTOOLS_GLOBAL_HOOK__: object;
  }
}

/** Runs in the page, ahead of its own scripts: React reports every drawing to its developer tools. */
export const watchRedraws = (): void => {
  const HAS_RENDERED = 1;
  window.redrawnCards = new Set();

  const visit = (fiber: Fiber, card: unknown) => {
    if (card && fiber.alternate && fiber.flags & HAS_RENDERED) window.redrawnCards.add(card);
    // What was left alone keeps the very same children.
    if (fiber.alternate?.child === fiber.child) return;
    const inside = fiber.type === "article" ? fiber.stateNode : card;
    for (let child = fiber.child; child; child = child.sibling) visit(child, inside);
  };

  window.__REACT_DEVTOOLS_GLOBAL_HOOK__ = {
    inject: () => 1,
    onCommitFiberRoot: (_renderer: number, { current }: { current: Fiber }) => visit(current, null),
    onCommitFiberUnmount: () => {},
    supportsFiber: true,
  };
};
