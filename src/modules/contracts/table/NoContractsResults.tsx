/*
 * Explains why the list is empty and offers the step that fits. `describe` picks the text and the
 * button from the page's state, and the component draws them once the emptiness is certain.
 */
import { Button } from "@/components/ro-ru/button";
import { BlankSlate } from "@/components/ro-ru/display";
import { useContractsIndexPage } from "../list-state/ContractsIndexContext";

/**
 * Taken from the hook, so that it follows the context by itself.
 */
type Page = ReturnType<typeof useContractsIndexPage>;

const describe = ({
  clearFilters,
  clearSearch,
  currentFilterCount,
  currentSearchString,
  reloadAll,
  totalContracts,
}: Page) => {
  // Comes first, as without any contracts there is nothing to clear: this answer has no button.
  if (totalContracts === 0) {
    return {
      title: "You haven’t added any contracts yet",
      message:
        "Start logging your contracts to update your marketing plan and track your Profit & Loss.",
    };
  }
  const title = "No results found";
  // Goes before the filters. With both in force, the button clears the search alone, and the
  // filters get their turn if the list is still empty.
  if (currentSearchString) {
    const message = "Try a different search to find what you are looking for.";
    return { title, message, button: { text: "Clear search", clear: clearSearch } };
  }
  if (currentFilterCount > 0) {
    const message = "Try a different set of filters to find what you are looking for.";
    return { title, message, button: { text: "Clear filters", clear: clearFilters } };
  }
  const message =
    "Try adding some contracts to update your marketing plan and track your Profit & Loss.";
  return { title, message, button: { text: "Clear all", clear: reloadAll } };
};

/** In place of a list without contracts, and the way back to those that there are. */
export const NoContractsResults = () => {
  const page = useContractsIndexPage();
  // A total of null is not known yet, and with `hasMore` contracts may still follow, so nothing is
  // claimed in either case.
  if (page.totalContracts === null || page.hasMore) return null;
  const { button, message, title } = describe(page);
  return (
    <BlankSlate>
      <h3>{title}</h3>
      <p>{message}</p>
      {button && (
        <Button color="primary" onClick={button.clear}>
          {button.text}
        </Button>
      )}
    </BlankSlate>
  );
};
