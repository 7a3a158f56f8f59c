import { ApiClient } from "../../../src/api/ApiClient";

const referrals = <Answer>(operation: string, body: object = {}) =>
  ApiClient.post<Answer>(`/_svc/instant/referrals/${operation}`, body);

export const InstantReferralsService = {
  getReferralDetails: <Answer>() => referrals<Answer>("details"),
  /** Pages count from 1. */
  getReferralHistory: <Answer>(page: { pageNo: number }) => referrals<Answer>("history", page),
  getReferralConfig: <Answer>() => referrals<Answer>("config"),
};
