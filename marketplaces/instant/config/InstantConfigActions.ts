/*
 * Names the request for the instant configuration and the success that brings it; there is no
 * failure action, because the saga drops errors.
 */
import { names } from "../../../src/store/names";
import type { InstantConfigData } from "./InstantConfigService";

export const InstantConfigActionTypes = names("GET_INSTANT_CONFIG", "GET_INSTANT_CONFIG_SUCCESS");
const Types = InstantConfigActionTypes;

export const InstantConfigActions = {
  getInstantConfig: () => ({ type: Types.GET_INSTANT_CONFIG }),
  getInstantConfigSuccess: (instantConfig: InstantConfigData) => ({
    type: Types.GET_INSTANT_CONFIG_SUCCESS,
    instantConfig,
  }),
};
