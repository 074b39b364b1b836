export { useAccountDeactivation } from "./hooks/useAccountDeactivation";
export { createPerson } from "./mutations/createPerson";
export { updatePerson } from "./mutations/updatePerson";
export { preparePersonRequests, type SentPerson, sentPersonFields } from "./personRequests";
export { getAllPeople } from "./queries/getAllPeople";
export { getPerson } from "./queries/getPerson";
export { LegacyPersonSchema } from "./schemas/LegacyPersonSchema";
