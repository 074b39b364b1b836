export { MinimalCashContract } from "./fragments/MinimalCashContract";
export { ScaleTicket } from "./fragments/ScaleTicket";
