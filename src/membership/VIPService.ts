import type { CustomerMembership } from "../account/CustomerLoyalty";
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

type VIPTouchpointPages = Readonly<Record<string, VIPTouchpointPage | undefined>>;

export const VIPService = {
  getCustomerMembership: () => ApiClient.get<CustomerMembership>(vip("membership")),
  /** One page for each key; several keys are joined by commas. */
  getVIPTouchpoints: <Pages = VIPTouchpointPages>(pages: string, parameters: Record<string, string> = {}) => {
    const more = Object.entries(parameters).map(([name, value]) => `&${name}=${encodeURIComponent(value)}`);
    return ApiClient.get<Pages>(vip(`touchpoints?pages=${pages}${more.join("")}`));
  },
};
