import { ApiClient, getServiceBaseUrl } from "../api/ApiClient";

/** What the server says about the membership in one place of the app. */
export interface VIPTouchpointPage {
  title?: string;
  savingsTitle?: string;
  savings?: number;
  savingsBgImageUrl?: string;
  savingsButtonText?: string;
}

const vip = (path: string) => `${getServiceBaseUrl("", "mp-vip-api-v1")}${path}`;

export const VIPService = {
  /** One page for each key; several keys are joined by commas. */
  getVIPTouchpoints: (pages: string) =>
    ApiClient.get<Readonly<Record<string, VIPTouchpointPage | undefined>>>(vip(`touchpoints?pages=${pages}`)),
};
