/*
 * Lists the farm's reports, describes them and answers one as JSON or as a file. All three routes
 * start from the reports that the visitor may read, so the same rights hold for listing,
 * describing and downloading. A download turns the query into given values, runs the report on
 * them and tags the result with the report's type. That answer then becomes either a page of JSON
 * or a file with a title and an origin.
 */
import dayjs from "dayjs";
import type { Domain, RestResolver } from "../../domain.ts";
import { invalid, notFound } from "../../refusal.ts";
import { demandRight, may } from "../../session/rights.ts";
import { toDownload } from "../../toDownload.ts";
import type { Visit } from "../../visit.ts";
import { activitiesReport } from "./activitiesReport.ts";
import { type Answer, toPage } from "./answers.ts";
import { contractsReport } from "./contractsReport.ts";
import { costsReport } from "./costsReport.ts";
import { cropPositionReport } from "./cropPositionReport.ts";
import { fieldSeasonReport } from "./fieldSeasonReport.ts";
import { type Format, formats } from "./files/job.ts";
import { toFile } from "./files/toFile.ts";
import { type Given, readGiven } from "./given.ts";
import { inputsReport } from "./inputsReport.ts";
import { landReport } from "./landReport.ts";
import { loadsReport } from "./loadsReport.ts";
import { peopleReport } from "./peopleReport.ts";
import type { Report } from "./report.ts";

const allReports: Report[] = [
  fieldSeasonReport,
  activitiesReport,
  inputsReport,
  peopleReport,
  loadsReport,
  cropPositionReport,
  contractsReport,
  costsReport,
  landReport,
];

/**
 * A report may draw on several areas, and the visitor must be able to read every one of them. A
 * report with an empty list of areas passes.
 */
const mayRead = ({ person }: Visit, { areas }: Report) =>
  areas.every((area) => may(person, area, "read"));

const listReports = (visit: Visit) => {
  demandRight(visit.person, "reports", "read");
  return allReports.filter((report) => mayRead(visit, report));
};

/**
 * Searches only what listReports returns, so a report that the visitor may not read is refused
 * just like an unknown id.
 */
const findReport = (visit: Visit, id: unknown) => {
  const report = listReports(visit).find((one) => one.id === id);
  if (!report) throw notFound();
  return report;
};

/**
 * The format "json" is added by hand because download answers it without making a file. Columns
 * are told for tabular reports only; for others the value is undefined, which JSON leaves out.
 */
const describe = (report: Report, visit: Visit) => ({
  id: report.id,
  title: report.title,
  description: report.description,
  type: report.type,
  formats: ["json", ...Object.keys(formats)],
  parameters: report.parameters(visit),
  columns:
    report.type === "tabular"
      ? report.columns(visit).map(({ id, isRequired = false, title }) => ({
          id,
          title,
          required: isRequired,
        }))
      : undefined,
});

const run = (report: Report, given: Given, visit: Visit): Answer => {
  if (report.type === "field-season")
    return { type: report.type, answer: report.run(given, visit) };
  if (report.type === "marketing") return { type: report.type, answer: report.run(given, visit) };
  // Without a list of wanted columns all of them stay, and required ones stay even if the list
  // omits them. Only the columns are narrowed: the rows keep their cells for the dropped ones.
  const wanted = given.listOf("columns");
  const table = report.run(given, visit);
  const columns = table.columns.filter(
    ({ id, isRequired }) => isRequired || !wanted || wanted.includes(id),
  );
  return { type: report.type, answer: { ...table, columns } };
};

/**
 * Looks at the keys of formats itself, so an inherited name such as "toString" is no format.
 */
const isFormat = (text: string | undefined): text is Format => Object.hasOwn(formats, text ?? "");

const download: RestResolver = async (visit, { query }) => {
  const report = findReport(visit, query.get("id"));
  const given = readGiven(query);
  const format = given.textOf("format");
  // Refuses an unknown format before the report does any work. From here on, what isn't "json" is
  // a key of formats.
  if (format !== "json" && !isFormat(format)) throw invalid({ format: "unknown" });
  const answer = run(report, given, visit);
  if (format === "json") return toPage(answer);

  const farm = visit.records.demand<{ name: string | null }>("Enterprise", visit.records.farm);
  // A farm without a name leaves just the date, with no separator in front.
  const origin = [farm.name, dayjs().format("MM/DD/YYYY")].filter(Boolean).join(" · ");
  const file = await toFile(visit.records.farm, {
    answer,
    format,
    origin,
    title: [report.title, given.textOf("year")].filter(Boolean).join(" "),
  });
  return toDownload(file, { ending: format, name: report.id, type: formats[format] });
};

/** Questions that many farms ask, answered from all of the farm's records. */
export const reports: Domain = {
  rest: {
    "GET /planner/reports/definitions": (visit) =>
      listReports(visit).map((report) => describe(report, visit)),
    "GET /planner/reports/definitions/:id": (visit, { params }) =>
      describe(findReport(visit, params.id), visit),
    "GET /planner/reports/download": download,
  },
};
