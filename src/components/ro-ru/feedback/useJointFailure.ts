import { createContext, useContext, useEffect, useRef } from "react";
import { tellInPlace } from "@/collection/graphql/clients/links/failureNotices";

type Retry = () => unknown;

interface JointFailures {
  /** Several parts have failed, and the page offers to read them all again. */
  isJoint: boolean;
  /** Returns the function that takes the failure back. */
  report: (retry: Retry) => () => void;
}

export const JointFailuresContext = createContext<JointFailures | undefined>(undefined);

/** Reports a failed part to the page. Tells whether the page offers the retry in the part's place. */
export const useJointFailure = (onRetry: Retry): boolean => {
  const { isJoint = false, report } = useContext(JointFailuresContext) ?? {};
  const latestRetry = useRef(onRetry);
  useEffect(() => {
    latestRetry.current = onRetry;
  });
  useEffect(tellInPlace, []);
  useEffect(() => report?.(() => latestRetry.current()), [report]);
  return isJoint;
};
