/*
 * Hands out the contract request functions through hooks, each the same function on every render.
 */
import { editFuturesContract, editOptionsContract } from "../lib/contractChanges";
import { deleteContract } from "../lib/deleteContract";

export const useEditFuturesContract = () => editFuturesContract;
export const useEditOptionsContract = () => editOptionsContract;
export const useDeleteContract = () => deleteContract;
