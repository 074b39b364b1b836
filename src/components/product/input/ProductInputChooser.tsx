import { type FocusEvent, useRef, useState } from "react";
import type { SelectInstance } from "react-select";
import type { DetailedProductFragment, ProductUnitType } from "@/collection/graphql/generated";
import { rememberProduct, useProductById } from "@/collection/graphql/products";
import { getRetryProps } from "@/components/chooser";
import { loadModal } from "@/components/ro-ru/modal";
import { Chooser } from "@/components/ro-ru/picker";
import { usePermissions } from "@/hooks/usePermissions";
import { useViewType } from "@/hooks/useViewType";
import type { ProductEditorProps } from "../editor/ProductInputModal";
import { defaultStyles, InputOption, searchStyles, TabbedMenuList } from "./inputChooserComponents";
import { controlStyle } from "./PlainSelect";
import { type ProductTab, useProductData } from "./useProductData";

interface ProductInputChooserProps {
  /** The chosen product's id. */
  value?: number | string | null;
  /** Gets the product, or null when the choice is cleared. */
  onChange: (product: DetailedProductFragment | null) => void;
  onBlur?: () => void;
  /** Unless told otherwise, it takes the focus while nothing is chosen. */
  autoFocus?: boolean;
  hasError?: boolean;
  openOnInitialize?: boolean;
  suggestedOptions?: readonly DetailedProductFragment[];
  /** Offers only products that are measured so. */
  unitType?: ProductUnitType;
  variant?: "default" | "search";
}

const ProductInputModal = loadModal<ProductEditorProps & { onClose: () => void }>(
  async () => (await import("../editor/ProductInputModal")).ProductInputModal,
);

const matches = ({ data }: { data: DetailedProductFragment }, text: string) =>
  [data.name, data.shortDescription].some((each) =>
    each?.toLowerCase().includes(text.toLowerCase()),
  );

/** Looks for a product as the user types. Who keeps the farm's inputs can describe one that is missing. */
export const ProductInputChooser = ({
  autoFocus = true,
  hasError,
  onBlur,
  onChange,
  openOnInitialize = false,
  suggestedOptions,
  unitType,
  value,
  variant = "default",
}: ProductInputChooserProps) => {
  const [isMenuOpen, setMenuOpen] = useState(openOnInitialize);
  const [isCreating, setCreating] = useState(false);
  const [activeTab, setActiveTab] = useState<ProductTab>("ALL");
  const { loading, options, search, setProductType, setSearch, ...reading } = useProductData({
    suggestedOptions,
    unitType,
  });
  const retry = getRetryProps(reading);
  const { product } = useProductById(Number(value) || null);
  const isPhone = useViewType() === "mobile";
  const mayCreate = usePermissions().canWrite("inputs");
  const select = useRef<SelectInstance<DetailedProductFragment>>(null);

  const changeTab = (tab: ProductTab) => {
    setActiveTab(tab);
    setProductType(tab);
  };
  const close = () => {
    setMenuOpen(false);
    changeTab("ALL");
  };
  /** What was pressed in the menu goes with it, so the search takes the focus back. */
  const closeFromMenu = () => {
    if (!isPhone) select.current?.focus();
    close();
  };
  const startCreating = () => {
    closeFromMenu();
    setCreating(true);
  };
  const choose = (chosen: DetailedProductFragment | null) => {
    // Its units can be chosen at once.
    if (chosen) rememberProduct(chosen);
    onChange(chosen);
    close();
  };
  const leave = ({ currentTarget, relatedTarget }: FocusEvent) => {
    // The keys reach the menu's tabs and buttons from the search.
    if (currentTarget.contains(relatedTarget)) return;
    // A phone's keyboard takes the focus away when it closes.
    if (isPhone && isMenuOpen) return;
    onBlur?.();
    // First the focus arrives. It would be brought back to where the menu stood.
    setTimeout(close);
  };

  return (
    <>
      {/* biome-ignore lint/a11y/noStaticElementInteractions: hears when the focus leaves what stands inside */}
      <div onBlur={leave}>
        <Chooser<DetailedProductFragment>
          {...retry}
          ref={select}
          aria-label="Input"
          // A row that was just added waits for its product.
          autoFocus={autoFocus && !value}
          components={{ MenuList: TabbedMenuList, Option: InputOption }}
          filterOption={matches}
          getOptionLabel={({ name }) => name}
          getOptionValue={({ id }) => String(id)}
          hasError={hasError}
          isClearable
          isLoading={loading}
          menuIsOpen={isMenuOpen}
          onChange={choose}
          onInputChange={(text) => setSearch(text)}
          // Its other ways to close, such as a second press, leave the menu open.
          onMenuOpen={() => {
            setMenuOpen(true);
            retry.onMenuOpen?.();
          }}
          options={options}
          placeholder="Search for a product…"
          productMenu={{
            activeTab,
            onClose: variant === "default" || isPhone ? closeFromMenu : undefined,
            onCreateStart: mayCreate ? startCreating : undefined,
            onTabChange: changeTab,
            search,
          }}
          styles={variant === "search" ? searchStyles : { ...defaultStyles, control: controlStyle }}
          // Tab goes on into the menu. It must not choose a product on the way.
          tabSelectsValue={false}
          value={product}
        />
      </div>
      {isCreating && (
        <ProductInputModal
          constraints={{ unitType }}
          onClose={() => {
            setCreating(false);
            if (openOnInitialize) setMenuOpen(true);
          }}
          onFinish={(created) => {
            setCreating(false);
            if (created) onChange(created);
          }}
        />
      )}
    </>
  );
};
