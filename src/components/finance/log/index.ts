export { LogExpenseRevenueModal } from "./LogExpenseRevenueModal";
