/** Holds the page's place while it loads, as the static page does before the program has started. */
export const LoadingPlaceholder = () => (
  <div className="loading-placeholder" role="status">
    <h2>Loading...</h2>
    <span className="loading-spinner" />
  </div>
);
