import { ApiClient } from "../../../src/api/ApiClient";

export const DailyNotifyService = {
  /** At the path that the server named when it had to say no, with what it said beside it. */
  notify: (path: string, body: { misc?: unknown }) =>
    ApiClient.post(path, body, { allowAbsoluteUrls: false }),
};
