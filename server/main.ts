import "./registerProduction.ts";
import { explainFailure, greet } from "./greeting.ts";
import { startProgram } from "./program.ts";
import { settings } from "./settings.ts";

startProgram(settings).then(({ origin }) => greet(origin), explainFailure(settings.port));
