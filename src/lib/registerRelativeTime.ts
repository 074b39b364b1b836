/*
 * Adds relative times, such as `fromNow()`, to dayjs when imported.
 */
import dayjs from "dayjs";
import relativeTime from "dayjs/plugin/relativeTime";

dayjs.extend(relativeTime);
