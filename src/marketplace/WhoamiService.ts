/*
 * Fetches the whoami answer and the app themes with plain GET requests; whoami's parameters are
 * all optional, and without them the query is empty.
 */
import { ApiClient } from "../api/ApiClient";
import type { WhoamiData } from "./WhoamiData";

export interface WhoamiQuery {
  experience?: string;
  select_nearby?: 1;
  lat?: number;
  lng?: number;
}

export interface AppThemesAnswer {
  themes?: readonly { config?: { url?: string } }[];
}

export const WhoamiService = {
  getWhoami: (params: WhoamiQuery = {}) => ApiClient.get<WhoamiData>("/_svc/whoami-v1/whoami", { params }),
  getAppThemes: () => ApiClient.get<AppThemesAnswer>("/_svc/whoami-v1/appthemes"),
};
