/** Holds a page's place while it loads, as index.html does before the program has started. */
export const LoadingPlaceholder = ({ text = "Loading..." }: { text?: string }) => (
  <div className="loading-placeholder" role="status">
    <h2>{text}</h2>
    <span className="loading-spinner" />
  </div>
);
