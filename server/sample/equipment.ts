/*
 * Fills the machine shed from three tables: tractors, implements and the work done on them. The
 * machines are created first, and their ids kept by name, because the maintenance entries refer to
 * them by name. The people must be there already, since one of them is put down for all the work.
 */
import type { Sample } from "./sample.ts";

/**
 * Each row is spread into its record, so the keys are the record's own field names. Whatever
 * drives by itself is here, the combine and the truck included. Notes and isRented may be left
 * out, as plantEquipment fills them in; null is stored as it stands.
 */
const tractors = [
  {
    name: "Big Green",
    make: "Ostmark",
    model: "8R 340",
    year: 2019,
    horsepower: 340,
    fuelCapacity: 194,
    icon: "green-tractor.png",
    notes: "Guidance unlocked for planting and sidedress.",
  },
  {
    name: "Quad",
    make: "Ostmark",
    model: "9470",
    year: 2017,
    horsepower: 470,
    fuelCapacity: 305,
    icon: "green-quad-tractor.png",
  },
  {
    name: "Loader tractor",
    make: "Redfield",
    model: "Farmer 125",
    year: 2012,
    horsepower: 125,
    fuelCapacity: 58,
    icon: "red-tractor.png",
  },
  {
    name: "Combine",
    make: "Ostmark",
    model: "S 780",
    year: 2020,
    horsepower: 473,
    fuelCapacity: 330,
    icon: "green-combine.png",
  },
  {
    name: "Semi",
    make: "",
    model: "",
    year: 2008,
    horsepower: null,
    fuelCapacity: 200,
    icon: "white-truck.png",
    notes: "License renews in March.",
  },
  {
    name: "Rented tractor",
    make: "Halvard",
    model: "T7",
    year: null,
    horsepower: 225,
    fuelCapacity: null,
    icon: null,
    isRented: true,
  },
];

/**
 * Stored as implementType. The numbers skip 5, so a place in this list can't stand in for them.
 */
const types = {
  planter: 1,
  harvester: 2,
  sprayer: 3,
  fertilizer: 4,
  wagon: 6,
  tiller: 7,
  other: 8,
};

/**
 * Names must differ from each other and from those of the tractors, because both kinds share one
 * map of ids.
 */
const machines = [
  {
    name: "16-row planter",
    implementType: types.planter,
    manufactureYear: 2018,
    icon: "planter/generic-planter.png",
    notes: "30 inch rows. Insecticide boxes on rows 1 to 8.",
  },
  { name: "Grain drill", implementType: types.planter, manufactureYear: 2004, icon: null },
  { name: "12-row corn head", implementType: types.harvester, manufactureYear: 2020, icon: null },
  { name: "40 ft draper head", implementType: types.harvester, manufactureYear: 2021, icon: null },
  {
    name: "Pull-type sprayer",
    implementType: types.sprayer,
    manufactureYear: 2016,
    icon: "sprayer/generic-sprayer.png",
    notes: "90 ft boom, 1,200 gallons.",
  },
  {
    name: "Sidedress bar",
    implementType: types.fertilizer,
    manufactureYear: 2015,
    icon: "fertilizer/generic-fertilizer.png",
  },
  {
    name: "Dry spreader",
    implementType: types.fertilizer,
    manufactureYear: null,
    icon: "fertilizer/generic-fertilizer.png",
    isRented: true,
  },
  {
    name: "Grain cart",
    implementType: types.wagon,
    manufactureYear: 2014,
    icon: "wagon/grain-cart.png",
  },
  {
    name: "Disk ripper",
    implementType: types.tiller,
    manufactureYear: 2013,
    icon: "tiller/generic-disk-ripper-blue.png",
  },
  {
    name: "Field cultivator",
    implementType: types.tiller,
    manufactureYear: 2011,
    icon: "tiller/generic-tiller.png",
  },
  { name: "Hay rake", implementType: types.other, manufactureYear: 1998, icon: null },
];

/**
 * One job in the workshop, before its machine and date are looked up.
 */
interface Maintenance {
  /**
   * Must be the exact name of a tractor or an implement; the type is a plain string, so the
   * compiler doesn't check it.
   */
  machine: string;
  /**
   * Days before today, so the log stays recent whenever the sample is planted.
   */
  ago: number;
  /**
   * Left out for implements, which have no engine; the record then holds null.
   */
  engineHours?: number;
  laborHours: number;
  notes: string;
}

/**
 * For one machine the hours must fall as the days go back: Big Green had 2,765 hours 305 days ago
 * and 3,180 at 41 days ago, 415 more in 264 days.
 */
const maintenance: Maintenance[] = [
  { machine: "Big Green", ago: 41, engineHours: 3180, laborHours: 2, notes: "Oil and filters" },
  { machine: "Big Green", ago: 305, engineHours: 2765, laborHours: 5.5, notes: "New front tires" },
  { machine: "Combine", ago: 96, engineHours: 1422, laborHours: 8, notes: "Replaced feeder chain" },
  { machine: "Combine", ago: 460, engineHours: 1190, laborHours: 3, notes: "Greased, new belts" },
  {
    machine: "Loader tractor",
    ago: 17,
    engineHours: 7340,
    laborHours: 1.5,
    notes: "Hydraulic hose",
  },
  { machine: "16-row planter", ago: 232, laborHours: 12, notes: "Disk openers and seed tubes" },
  { machine: "Pull-type sprayer", ago: 201, laborHours: 1, notes: "Calibrated, two new nozzles" },
];

export const plantEquipment = ({ records, day }: Sample) => {
  // Tractors and implements are separate collections, so an id is kept with the type that tells
  // where it belongs.
  const ids = new Map<string, { equipmentId: number; equipmentType: string }>();
  for (const tractor of tractors) {
    // The defaults stand before the row, so that a row's own values win: the rented tractor stays
    // rented.
    const { id } = records.create("Tractor", { isRented: false, notes: "", ...tractor });
    ids.set(tractor.name, { equipmentId: id, equipmentType: "tractor" });
  }
  for (const machine of machines) {
    const { id } = records.create("Implement", { isRented: false, notes: "", ...machine });
    ids.set(machine.name, { equipmentId: id, equipmentType: "implement" });
  }
  // The first person with this first name. If nobody has it, reading the id below throws.
  const [mechanic] = records.list("Person", { firstName: "Tyler" });
  for (const { ago, machine, ...work } of maintenance) {
    // Hours start as null and are replaced where the entry has them. A name missing from the map
    // would spread nothing and leave the record without a machine. An entry with 41 days gets the
    // date day(-41).
    records.create("MaintenanceRecord", {
      engineHours: null,
      ...work,
      ...ids.get(machine),
      date: day(-ago),
      parts: [],
      people: [mechanic.id],
    });
  }
};
