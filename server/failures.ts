import { settings } from "./settings.ts";

const { folder, port } = settings;

const disk = "The disk is full, and nothing can be stored. Make room on it.";
const unwritable = `The records can't be written to "${folder}". Allow it, or set FARM_DATA to another folder.`;
const damaged = `The records in "${folder}" are damaged. Put back a copy of the folder, or set FARM_DATA to another one.`;

/** What somebody can mend without reading the code, by the error's code and what it was about. */
const remedies: [failure: RegExp, remedy: string][] = [
  [/EADDRINUSE|already in use/, `Port ${port} is taken. Set PORT to another one.`],
  [/listen E(ACCES|PERM)/, `Port ${port} is for administrators. Set PORT to one above 1023.`],
  [/ERR_SOCKET_BAD_PORT/, "PORT must be a number up to 65535."],
  [/ENOENT.* scandir/, 'The page isn\'t built yet. Run "npm run build".'],
  [/ENOSPC|SQLITE_FULL/, disk],
  [/SQLITE_(CORRUPT|NOTADB)/, damaged],
  [/SQLITE_BUSY/, `Another program holds the records in "${folder}". End it, and try again.`],
  [/ConnectionFailed|SQLITE_(CANTOPEN|IOERR|PERM|READONLY)/, unwritable],
  [/E(ACCES|EXIST|NOENT|NOTDIR|PERM|ROFS)\b.* mkdir/, unwritable],
];

/** Tells of a failure in one line where that says all, else with its trace. */
export const tellFailure = (error: unknown) => {
  const { code, message } = Object(error);
  const found = remedies.find(([failure]) => failure.test(`${code} ${message}`));
  console.error(found ? found[1] : error);
};
