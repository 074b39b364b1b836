/*
 * Stores a bid's history by place, new entries over old.
 */
import type { TypePolicy } from "@apollo/client";
import { listKeptByPlace } from "./keptByPlace";

export const BidTypePolicy: TypePolicy = { fields: { history: listKeptByPlace } };
