/** What a contract screen does. */
export const ADD_CONTRACT = "AddContract";
export const EDIT_CONTRACT = "EditContract";
export const ADD_MARKETED_CROP = "AddMarketedCrop";
export const EDIT_MARKETED_CROP = "EditMarketedCrop";
export const ADD_SCALE_TICKET = "AddScaleTicket";
export const EDIT_SCALE_TICKET = "EditScaleTicket";

/** The states of a contract. */
export const OPEN = "OPEN";
export const PENDING = "PENDING";
export const CLOSED = "CLOSED";
