import { useEffect, useState } from "react";
import { rememberSender } from "@/lib/ajax";

/**
 * The person who signed in on this page. Another tab may sign somebody else in: what stands here is still
 * the first person's, until the page is loaded anew.
 */
export const useOwnUser = <User extends { id: number }>(answered: User | null): User | null => {
  const [own, setOwn] = useState(answered);
  const isSomebodyElse = answered !== null && own !== null && answered.id !== own.id;
  if (answered && answered !== own && !isSomebodyElse) setOwn(answered);
  const id = own?.id;
  useEffect(() => {
    // Who comes by a mailed link signs in on a page that is not loaded anew.
    if (id !== undefined) rememberSender(id);
  }, [id]);
  return isSomebodyElse ? own : answered;
};
