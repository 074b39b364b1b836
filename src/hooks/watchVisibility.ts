type Report = (isInView: boolean) => void;

interface Watch {
  observer: IntersectionObserver;
  reports: Map<Element, Report>;
}

/** One watch for each margin that somebody asks with. */
const watches = new Map<string, Watch>();

const createWatch = (margin: string): Watch => {
  const reports = new Map<Element, Report>();
  const observer = new IntersectionObserver(
    (entries) => {
      for (const { target, isIntersecting } of entries) reports.get(target)?.(isIntersecting);
    },
    { rootMargin: margin },
  );
  return { observer, reports };
};

/**
 * Tells whenever an element comes into view or leaves it, until the returned function is called. A
 * list has thousands of such elements, and an observer for each would be felt: those with the same
 * margin share one.
 */
export const watchVisibility = (element: Element, margin: string, report: Report) => {
  const watch = watches.get(margin) ?? createWatch(margin);
  watches.set(margin, watch);
  watch.reports.set(element, report);
  watch.observer.observe(element);
  return () => {
    watch.reports.delete(element);
    watch.observer.unobserve(element);
    if (!watch.reports.size && watches.get(margin) === watch) watches.delete(margin);
  };
};
