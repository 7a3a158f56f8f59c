import { isStaffEmail } from "../api/isStaffEmail";
import { DebugLogsUtil } from "./DebugLogsUtil";

/** Records requests and answers, for staff accounts only. */
export class HTTPLogger {
  static isEnabled = false;

  /** Follows who is signed in; a customer without an e-mail address is nobody of ours. */
  static recordFor(email?: string | null): void {
    HTTPLogger.isEnabled = isStaffEmail(email ?? "");
  }

  static enable(): void {
    HTTPLogger.isEnabled = true;
  }

  /** At sign-out: the next customer's requests are nobody's to read. */
  static disable(): void {
    HTTPLogger.isEnabled = false;
  }

  static log(title: string, method: string, url: string, headers: string, body: string): void {
    DebugLogsUtil.push(title, { method, url, headers, body });
  }
}
