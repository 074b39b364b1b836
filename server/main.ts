/*
 * Starts the program; `giveUp` handles a failed start, not an error thrown by `greet`.
 */
import "./registerProduction.ts";
import { giveUp, greet } from "./greeting.ts";
import { startProgram } from "./program.ts";
import { settings } from "./settings.ts";

startProgram(settings).then(({ origin }) => greet(origin), giveUp);
