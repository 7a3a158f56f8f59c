import { ApiClient } from "../../../src/api/ApiClient";

export const InstantHelpService = {
  /** A page of an order's help, whose kind is one of `InstantOrderHelpPageTypes`. */
  getHelpConfig: <Answer>(asked: object) => ApiClient.post<Answer>("/_svc/instant/help/get-page", asked),
};
