import { useState } from "react";
import { FilterActionButtonGroup, Filters, RefineFilters } from "@/components/ro-ru/filter-bar";
import { CloseX } from "@/components/ro-ru/icon";
import { Modal, ModalBody, ModalFooter, ModalHeader, ModalTitle } from "@/components/ro-ru/modal";
import { Example } from "../gallery/Example";

const orders = [
  { label: "Newest first", value: "newest" },
  { label: "Field", value: "field" },
];

const FiltersExample = () => {
  const [search, setSearch] = useState("");
  const [crops, setCrops] = useState(["corn"]);
  const [isModalShown, setModalShown] = useState(false);
  const [order, setOrder] = useState("newest");
  const close = () => setModalShown(false);
  const closeWith = (chosen: string[]) => () => {
    setCrops(chosen);
    close();
  };

  return (
    <>
      <Filters
        filters={{ crops }}
        search={search}
        setSearch={setSearch}
        setShowFilterModal={setModalShown}
        sortOptions={orders}
        sortCriteria={order}
        setSortCriteria={setOrder}
      />
      <output>{search && `Searched for ${search}`}</output>
      {isModalShown && (
        <Modal width={650}>
          <ModalHeader>
            <ModalTitle>Filters</ModalTitle>
            <CloseX onClick={close} />
          </ModalHeader>
          <ModalBody>The list's own choices</ModalBody>
          <ModalFooter>
            <FilterActionButtonGroup
              apply={{ action: closeWith(["corn"]) }}
              cancel={{ action: close }}
              reset={{ action: closeWith([]) }}
            />
          </ModalFooter>
        </Modal>
      )}
    </>
  );
};

export const FilterBarExamples = () => (
  <>
    <Example title="Above a list">
      <FiltersExample />
    </Example>
    <Example title="Nothing matches">
      <RefineFilters filterType="Satellite Imagery" icon="imagery" />
    </Example>
  </>
);
