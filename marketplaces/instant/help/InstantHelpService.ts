/*
 * Posts requests for an order's help pages; opening a page and sending its form share one
 * endpoint.
 */
import { ApiClient } from "../../../src/api/ApiClient";
import type { InstantOrderHelpPageData, InstantOrderHelpRequest } from "./InstantOrderHelpPageData";

export const InstantHelpService = {
  getHelpConfig: (asked: InstantOrderHelpRequest) =>
    ApiClient.post<InstantOrderHelpPageData>("/_svc/instant/help/get-page", asked),
};
