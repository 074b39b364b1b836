import {
  createCashContract,
  editCashContract,
  editFuturesContract,
  editOptionsContract,
} from "../lib/contractChanges";
import { deleteContract } from "../lib/deleteContract";

// Each gives a component the way to change a contract. Forms take `contractRequests` instead.
export const useCreateCashContract = () => createCashContract;
export const useEditCashContract = () => editCashContract;
export const useEditFuturesContract = () => editFuturesContract;
export const useEditOptionsContract = () => editOptionsContract;
export const useDeleteContract = () => deleteContract;
