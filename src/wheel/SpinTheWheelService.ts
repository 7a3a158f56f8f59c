/*
 * Maps the wheel's four requests to paths under one service prefix. Codes go through toPath, which
 * escapes them: "a/b" becomes a%2Fb.
 */
import type { AxiosRequestConfig } from "axios";
import { ApiClient } from "../api/ApiClient";
import { toPath } from "../api/toPath";
import type { SpinData, WheelAnswer, WheelData, WheelReward, WheelRewardsPage } from "./WheelData";

const service = "/_svc/wheel-v1";

export const SpinTheWheelService = {
  getWheel: ({ wheelCode }: { wheelCode: string }, options?: AxiosRequestConfig) =>
    ApiClient.get<WheelAnswer<WheelData>>(`${service}${toPath`/wheel/${wheelCode}`}`, options),

  // The empty object is the body, which comes before the options in a post.
  spin: ({ wheelCode }: { wheelCode: string }, options?: AxiosRequestConfig) =>
    ApiClient.post<WheelAnswer<SpinData>>(`${service}${toPath`/wheel/${wheelCode}/spin`}`, {}, options),

  getRewards: (options?: AxiosRequestConfig) =>
    ApiClient.get<WheelAnswer<WheelRewardsPage>>(`${service}/rewards`, options),

  // Takes the code of a spin, not of a wheel, in the same place of the path.
  getSpinReward: ({ spinCode }: { spinCode: string }, options?: AxiosRequestConfig) =>
    ApiClient.get<WheelAnswer<WheelReward>>(`${service}${toPath`/wheel/${spinCode}/reward`}`, options),
};
