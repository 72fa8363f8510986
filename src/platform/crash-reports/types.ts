/** Whom a crash report is about. */
export interface CrashReports {
  setUserId(userId: string): Promise<unknown>;
  setAttributes(attributes: Record<string, string>): Promise<unknown>;
}
