import { ApiClient } from "../api/ApiClient";

export interface StreamToken {
  token?: string;
  /** Milliseconds until it is to be renewed. */
  tokenRefreshInterval?: number;
}

export const StreamingService = {
  getToken: () => ApiClient.get<StreamToken>("/_svc/mp-ipl-api/club/token"),
};
