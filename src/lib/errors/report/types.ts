export interface ReportContext {
  /** Facts about the failure, shown beside it. Secrets among them are masked. */
  extra?: Record<string, unknown>;
}

export interface Breadcrumb {
  category: string;
  message: string;
  level?: "error" | "warning" | "info";
  type?: string;
  data?: Record<string, unknown>;
}

/** Who met the failure. */
export interface ReportUser {
  id: number | string;
  email?: string | null;
  [fact: string]: unknown;
}
