import { contactSettings } from "@/lib/settings";

interface FailedStartProps {
  reason: string;
}

/** Stands in place of a program that could not start. It needs nothing that may have failed. */
export const FailedStart = ({ reason }: FailedStartProps) => (
  <main className="loading-placeholder failed" role="alert">
    <h1>Graindel Zuvu could not start</h1>
    <p>{reason}</p>
    <button type="button" className="btn btn-blue" onClick={() => window.location.reload()}>
      Try again
    </button>
    <p>
      If this keeps happening, write to{" "}
      <a href={`mailto:${contactSettings.supportEmail}`}>{contactSettings.supportEmail}</a>.
    </p>
  </main>
);
