import { createContext, type ReactNode, useContext, useMemo, useState } from "react";
import { deleteActivity } from "@/collection/graphql/activities";
import type { WritableActivity } from "../form/formatActivityData";
import type { WriteActivityResult } from "../WriteActivityResult";
import { WriteActivityWorkflow, type WriteActivityWorkflowProps } from "../WriteActivityWorkflow";
import { activityDeletionPrompt } from "./activityDeletionPrompt";

type Request = Pick<WriteActivityWorkflowProps, "activity" | "defaults">;

interface ActivityEditor {
  /** Opens the form: for an activity, for a copy of one that lacks its id, or for new work. */
  open: (request: Request) => void;
  remove: (activity: { id?: number }) => void;
}

const ActivityEditorContext = createContext<ActivityEditor | null>(null);

/** The form for work of the page that the component stands on. */
export const useActivityEditor = (): ActivityEditor => {
  const editor = useContext(ActivityEditorContext);
  if (!editor) throw new Error("Invalid context: ActivityEditorContext expected");
  return editor;
};

interface ActivityEditorProviderProps {
  children: ReactNode;
  onCompletion?: (result: WriteActivityResult) => void;
}

/**
 * Holds the form for work beside a list. A row that moves to another group when it is saved would
 * take a form of its own along.
 */
export const ActivityEditorProvider = ({ children, onCompletion }: ActivityEditorProviderProps) => {
  const [request, setRequest] = useState<Request>();

  const editor = useMemo<ActivityEditor>(
    () => ({
      open: setRequest,
      remove: ({ id }) => {
        if (id) activityDeletionPrompt(() => deleteActivity(id)).catch(() => {});
      },
    }),
    [],
  );
  const close = () => setRequest(undefined);

  return (
    <ActivityEditorContext.Provider value={editor}>
      {children}
      {request && (
        <WriteActivityWorkflow
          {...request}
          onCompletion={(result) => {
            close();
            onCompletion?.(result);
          }}
          onDelete={() => {
            close();
            editor.remove(request.activity as WritableActivity);
          }}
        />
      )}
    </ActivityEditorContext.Provider>
  );
};
