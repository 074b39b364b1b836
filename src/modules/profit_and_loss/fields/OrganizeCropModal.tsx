/*
 * Lets the user pick one of the year's marketing crops of the same commodity and adds the given
 * field to it. The crops are read when the modal opens, and the choice is held in state until
 * Save. Each try opens a new organizing for the chosen crop and first gives up the one before.
 * Success closes the modal; failure keeps it open with the choice intact, so that Save can be
 * pressed again. Cancel gives up whatever try was last opened.
 */
import { upperFirst } from "lodash-es";
import pluralize from "pluralize";
import { useRef, useState } from "react";
import type { GroupBase, MenuListProps, StylesConfig } from "react-select";
import type { AllMarketedCropsQuery } from "@/collection/graphql/generated";
import { useAllMarketedCrops } from "@/collection/graphql/marketing";
import { openOrganizing } from "@/collection/graphql/profit_and_loss";
import { chooserStyles, getRetryProps, MenuListFooter } from "@/components/chooser";
import { Button, CancelButton } from "@/components/ro-ru/button";
import { Typography } from "@/components/ro-ru/constants";
import { wrapOccurrences } from "@/components/ro-ru/crop-badge";
import { demandValue, FormGroup, SaveButton } from "@/components/ro-ru/form";
import { CloseX } from "@/components/ro-ru/icon";
import { Link } from "@/components/ro-ru/link";
import {
  Modal,
  ModalActionButtonGroup,
  ModalBody,
  ModalFooter,
  ModalHeader,
  ModalTitle,
} from "@/components/ro-ru/modal";
import { Cluster } from "@/components/ro-ru/page";
import { Chooser, components } from "@/components/ro-ru/picker";
import { kitStyleSheet } from "@/components/ro-ru/styles/kitStyleSheet";
import { useAsyncFn } from "@/hooks/useAsyncFn";
import { useWarning } from "@/hooks/useWarning";

type MarketedCrop = NonNullable<AllMarketedCropsQuery["marketedCrops"]>[number];

interface OrganizeCropModalProps {
  commodityId: number;
  field: { id: number; name: string };
  onClose: () => void;
  year: number;
}

const { smallText } = kitStyleSheet.create({ smallText: { fontSize: Typography.sizes.sm } });

const styles: StylesConfig<MarketedCrop, false> = {
  ...chooserStyles,
  // The message for an empty list is an empty string, and this hides its box, so that nothing but
  // the footer with the link remains.
  noOptionsMessage: (base) => ({ ...base, ":empty": { display: "none" } }),
};

/** Ends the list with the way to where such crops are made. */
const MenuList = (props: MenuListProps<MarketedCrop, false, GroupBase<MarketedCrop>>) => (
  <components.MenuList {...props}>
    {props.children}
    <MenuListFooter>
      Can’t find your crop? <Link href="#marketing">Organize your crops in Marketing</Link>
    </MenuListFooter>
  </components.MenuList>
);

/**
 * One entry of the open list; the chosen crop in the closed control is shown by name alone. The
 * button has no handler of its own: a click on it bubbles up to the option, which selects the
 * crop. A negative tabIndex keeps it out of the tab order, so that focus stays with the search
 * input. Pluralize includes the count: 1 gives "1 field", 3 gives "3 fields".
 */
const MarketedCropOption = ({ crop, search }: { crop: MarketedCrop; search: string }) => (
  <Cluster between>
    <div>
      {wrapOccurrences(upperFirst(crop.name), search)}
      <div className={kitStyleSheet.css(smallText)}>
        {crop.acresPlanted} ac · {pluralize("field", crop.fields.length, true)}
      </div>
    </div>
    <Button color="secondary" size="mn" tabIndex={-1}>
      Select
    </Button>
  </Cluster>
);

/** Adds a field to a marketing plan, so that its crop has a price. */
export const OrganizeCropModal = ({
  commodityId,
  field,
  onClose,
  year,
}: OrganizeCropModalProps) => {
  // What remains in reading goes to getRetryProps. Those props are spread after noOptionsMessage,
  // so they may replace the empty message.
  const { isLoading, marketedCrops = [], ...reading } = useAllMarketedCrops({ year });
  const [marketedCrop, setMarketedCrop] = useState<MarketedCrop | null>(null);
  const [search, setSearch] = useState("");
  // Starts as a function that does nothing, so that cancelling before the first save needs no
  // check. A ref lets cancel reach the latest try without another render.
  const giveUp = useRef(() => {});
  const { takeBack, warn } = useWarning();
  const [{ loading: isSaving }, save] = useAsyncFn(async () => {
    if (!marketedCrop) return;
    // Withdraws the warning of the last try before a new one begins.
    takeBack();
    // The last try may have been for another plan.
    giveUp.current();
    const organizing = openOrganizing(marketedCrop, field.id);
    // Has to be stored before the wait below, or Cancel could not give up a save that is still
    // running.
    giveUp.current = organizing.giveUp;
    try {
      await organizing.save();
    } catch (error) {
      // Object() turns null or undefined into an empty object, so that destructuring can't throw
      // whatever was rejected. An error with a notice is shown as a warning, and any error returns
      // early, which skips onClose.
      const { notice } = Object(error);
      if (notice) warn(notice);
      return;
    }
    onClose();
  }, [field, marketedCrop, onClose]);
  const cancel = () => {
    giveUp.current();
    onClose();
  };

  return (
    <Modal>
      <ModalHeader>
        <ModalTitle>Organize crop</ModalTitle>
        <CloseX onClick={cancel} />
      </ModalHeader>
      <ModalBody>
        <p>
          Allocate <strong>"{field.name}"</strong> to a marketing crop to track revenue from crop
          sales and to organize production costs
        </p>
        <FormGroup label="Marketing crop" obstacle={demandValue("Marketing crop", marketedCrop)}>
          <Chooser<MarketedCrop>
            components={{ MenuList }}
            formatOptionLabel={(crop, { context }) =>
              context === "menu" ? <MarketedCropOption crop={crop} search={search} /> : crop.name
            }
            getOptionLabel={({ name }) => name}
            getOptionValue={({ id }) => String(id)}
            isClearable
            isDisabled={isLoading || isSaving}
            isLoading={isLoading || isSaving}
            noOptionsMessage={() => ""}
            {...getRetryProps(reading)}
            onChange={setMarketedCrop}
            onInputChange={(text) => setSearch(text.trim())}
            options={marketedCrops.filter(({ commodity }) => commodity.id === commodityId)}
            placeholder="Type to search..."
            styles={styles}
            value={marketedCrop}
          />
        </FormGroup>
      </ModalBody>
      <ModalFooter>
        <ModalActionButtonGroup>
          <SaveButton disabled={isSaving} isIncomplete={!marketedCrop} onClick={save}>
            {isSaving ? "Saving..." : "Save"}
          </SaveButton>
          <CancelButton onClick={cancel} />
        </ModalActionButtonGroup>
      </ModalFooter>
    </Modal>
  );
};
