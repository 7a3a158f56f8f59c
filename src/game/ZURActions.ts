import { names } from "../store/names";

export const ZURActionTypes = names("GET_CONFIG", "GET_CONFIG_SUCCESS", "GET_CONFIG_FAILURE");
