/*
 * Creates the one shared config, which starts watching for the user.
 */
import { createConfig } from "./createConfig";

export const Config = createConfig();
