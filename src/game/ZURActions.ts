/*
 * Builds the actions that ask for the game's config and tell how it went. The callbacks travel
 * inside the request, so its handler can answer the caller directly.
 */
import { names } from "../store/names";
import type { ZURConfig } from "./zur";

export const ZURActionTypes = names("GET_CONFIG", "GET_CONFIG_SUCCESS", "GET_CONFIG_FAILURE");

export const ZURActions = {
  getConfig: (onSuccess?: (config: Partial<ZURConfig>) => void, onFailure?: (error: unknown) => void) => ({
    type: ZURActionTypes.GET_CONFIG,
    onSuccess,
    onFailure,
  }),
  getConfigSuccess: (data: Partial<ZURConfig>) => ({
    type: ZURActionTypes.GET_CONFIG_SUCCESS,
    payload: { data },
  }),
  // Carries no error; only the request's `onFailure` takes one.
  getConfigFailure: () => ({ type: ZURActionTypes.GET_CONFIG_FAILURE }),
};
