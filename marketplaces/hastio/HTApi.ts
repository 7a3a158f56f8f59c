/*
 * Sends GET and POST requests through the shared API client with the marketplace's base URL
 * settings, and types the answers.
 */
import type { AxiosRequestConfig, AxiosResponse } from "axios";
import { ApiClient } from "../../src/api/ApiClient";
import { HTMPBaseUrl } from "./baseUrls";

/** Every answer about baskets and orders holds its result in `data`. */
export interface HTAnswer<Result> {
  data: Result;
}

/**
 * The caller's options are spread last, so they override the base URL settings where keys collide.
 */
export const getHT = <Result>(
  path: string,
  options?: AxiosRequestConfig,
): Promise<AxiosResponse<HTAnswer<Result>>> => ApiClient.get(path, { ...HTMPBaseUrl.getUrl(), ...options });

export const postHT = <Result>(
  path: string,
  body: object,
  options?: AxiosRequestConfig,
): Promise<AxiosResponse<HTAnswer<Result>>> =>
  ApiClient.post(path, body, { ...HTMPBaseUrl.getUrl(), ...options });
