/*
 * Teaches dayjs, on import, the "Do" format that writes "15th".
 */
import dayjs from "dayjs";
import advancedFormat from "dayjs/plugin/advancedFormat";

dayjs.extend(advancedFormat);
