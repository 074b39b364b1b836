import dayjs from "dayjs";
import "./registerRelativeTime";

/** How long ago a moment was, in words, as "3 hours ago". */
export const timeAgo = (moment: string): string => dayjs(moment).fromNow();
