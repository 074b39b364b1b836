/*
 * Shows the commodity choosers, the colour picker and the components that put amounts and
 * identifiers into words. The choosers keep only the chosen id in state and hand it back as a
 * prop. One chooser stands alone, the other is wrapped in a provider that gives it a narrowed
 * list. The commodities for that list and for the yield example come from the same hook.
 */
import { useState } from "react";
import { useCommodities } from "@/collection/graphql/commodities";
import {
  CommodityChooser,
  CommodityChooserProvider,
  CommodityColorPicker,
} from "@/components/commodity";
import { ContractStatusCopy, ContractSubtypeCopy } from "@/components/copy";
import { Form, FormGroup } from "@/components/ro-ru/form";
import { Input } from "@/components/ro-ru/input";
import { CommodityYieldUnit, ContractUnit, LandAreaUnit, Unit } from "@/components/units";
import { Example } from "../gallery/Example";

const ChooserExample = () => {
  // Undefined stands for no choice yet; the chooser reports a whole commodity, of which only the
  // id is kept.
  const [commodityId, setCommodityId] = useState<number>();
  return (
    <Form layout="flow-horizontal">
      <FormGroup label="Commodity">
        <CommodityChooser commodityId={commodityId} onChange={({ id }) => setCommodityId(id)} />
      </FormGroup>
      <FormGroup label="Variety">
        <Input display="block" name="variety" />
      </FormGroup>
    </Form>
  );
};

const OwnCommoditiesExample = () => {
  const { commodities, isLoading } = useCommodities();
  const [commodityId, setCommodityId] = useState<number>();
  // Runs on each render without a guard, so the hook has to return an array even while it loads.
  // The loading flag travels beside the list, which lets an empty list be told from one still on
  // its way.
  const own = commodities.filter(({ isUsed }) => isUsed);
  return (
    <CommodityChooserProvider value={{ commodities: own, loading: isLoading }}>
      <FormGroup label="What the farm grows">
        <CommodityChooser
          commodityId={commodityId}
          onChange={({ id }) => setCommodityId(id)}
          sanitizer={(commodity) => ({ ...commodity, isDisabled: !commodity.isExchangeTraded })}
        />
      </FormGroup>
    </CommodityChooserProvider>
  );
};

/**
 * The picker reports an object, and its value goes back in as the current colour name.
 */
const ColorExample = () => {
  const [color, setColor] = useState("yellow");
  return (
    <FormGroup label="Color">
      <CommodityColorPicker value={color} onChange={({ value }) => setColor(value)} />
    </FormGroup>
  );
};

const UnitsExample = () => {
  // The yield example takes the first commodity of this list, which is undefined as long as the
  // list is empty.
  const { commodities } = useCommodities();
  return (
    <>
      <Unit amount="$4.50" per="unit" unit="bu" />
      <br />
      <CommodityYieldUnit amount={180} commodity={commodities[0]} per="acre" />
      <br />
      <Unit amount={160} unit={<LandAreaUnit value="ACRE" />} />
      <br />
      <ContractUnit amount={5000} contract={{ quantityUnit: "BUSHEL" }} />
    </>
  );
};

export const CommodityExamples = () => (
  <>
    <Example title="Chooser" note="Its last entry adds a commodity.">
      <ChooserExample />
    </Example>
    <Example title="Chooser with its own list" note="Those without an exchange can't be chosen.">
      <OwnCommoditiesExample />
    </Example>
    <Example title="Colour">
      <ColorExample />
    </Example>
    <Example title="Amounts with units">
      <UnitsExample />
    </Example>
    <Example title="Identifiers in words">
      <ContractSubtypeCopy subtype="BASIS" product="Fall delivery" />
      <br />
      <ContractStatusCopy status="OPEN" />
    </Example>
  </>
);
