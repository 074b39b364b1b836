/*
 * Declares the event for a confirmed carbon enrollment, sent without properties.
 */
import { eventFactory } from "../eventFactory";

export const CARBON_ENROLLMENT_SUCCESS = eventFactory("Confirmed Carbon Enrollment");
