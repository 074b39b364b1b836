import { getAllEquipment } from "@/collection/graphql/equipment";
import { getAllPeople } from "@/collection/graphql/people";
import { joinReadings, useReading } from "@/collection/graphql/useReading";

/** What records of maintenance name: the machine, and who worked on it. */
export const useMachinesAndPeople = () =>
  joinReadings({ equipment: useReading(getAllEquipment), staff: useReading(getAllPeople) });
