import { ApiClient } from "../api/ApiClient";
import { toPath } from "../api/toPath";
import type { HelpPageData, ReferenceType } from "./HelpPageData";

/** A way into the help, as the server describes it. */
export interface HelpEntryPoint {
  /** One of `SmartAssistEntryPoints`. */
  entry_point_code?: string;
  is_enabled?: boolean;
  /** The help page that it opens. */
  next_page_code?: string;
  title?: string;
}

export interface HelpEntryPoints {
  entry_points?: readonly (HelpEntryPoint | null)[] | null;
}

export interface HelpPageRequest {
  /** The `page_history` of the page before. */
  pageHistory: readonly string[];
  referenceNr?: string;
  referenceType?: ReferenceType;
}

export const SmartAssistService = {
  getPageDetails: (pageCode: string, body: HelpPageRequest | object = {}) =>
    ApiClient.post<HelpPageData>(toPath`/_svc/smartassist/page/${pageCode}`, body),
  saveFeedback: (body: { questionCode: string; answerCode: string; pageCode?: string }) =>
    ApiClient.post("/_svc/smartassist/save-feedback", body),
  getEntryPoints: () => ApiClient.post<HelpEntryPoints>("/_svc/smartassist/entry-points", {}),
  /** What the support chat is told about the matter. */
  getLiveChatData: (referenceNr: string, referenceType: ReferenceType) =>
    ApiClient.get<Record<string, unknown>>(
      toPath`/_svc/smartassist/live-chat/${referenceType}/${referenceNr}`,
    ),
};
