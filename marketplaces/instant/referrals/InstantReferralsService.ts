/*
 * Describes the answers about referrals and fetches them. The three calls go through one helper
 * that posts to a common path with the operation's name at its end, and the screens draw straight
 * from the typed answers.
 */
import { ApiClient } from "../../../src/api/ApiClient";

interface ReferralStep {
  icon?: string;
  title?: string;
  subtitle?: string;
}

export interface ReferralQuestion {
  /**
   * Required, unlike most fields here, because the list of questions uses it as its key.
   */
  question: string;
  answer?: string;
}

/** The programme as the server tells it. What is missing isn't shown. */
export interface InstantReferralDetails {
  referralHeader?: {
    /** Of the whole page. */
    bgColor?: string;
    imageUrl?: string;
    title?: string;
    titleColor?: string;
    subtitle?: string;
    subtitleColor?: string;
  };
  referralCodeComponent?: {
    title?: string;
    referralCode?: string;
    /** The code may be used. */
    isEnabled?: boolean;
    errorMsg?: string;
    /** What friends read. */
    shareMsg?: string;
  };
  referralStepsComponent?: { title?: string; bgColor?: string; steps?: readonly ReferralStep[] };
  earnedCreditsComponent?: { creditsEarned?: number; subtitle?: string };
  /**
   * Must be true for the warning about silenced notifications to appear; missing counts as no.
   */
  showNotificationsDisabledMsg?: boolean;
  faqComponent?: { title?: string; questions?: readonly ReferralQuestion[] };
}

export interface InstantReferral {
  /** With mark-up. */
  title?: string;
  subtitle?: string;
}

/**
 * The history screen takes the title, explanation and summary from page 1 and just the referrals
 * from later ones.
 */
export interface InstantReferralHistoryPage {
  title?: string;
  /** Explains the list. */
  infoPopup?: string;
  summary?: { creditsEarned?: number; totalReferrals?: number };
  referrals?: readonly InstantReferral[];
  totalPages?: number;
}

/**
 * The type argument is the caller's word for what comes back; nothing here checks it at run time.
 * Without a body an empty object is posted.
 */
const referrals = <Answer>(operation: string, body: object = {}) =>
  ApiClient.post<Answer>(`/_svc/instant/referrals/${operation}`, body);

export const InstantReferralsService = {
  getReferralDetails: () => referrals<InstantReferralDetails>("details"),
  /** Pages count from 1. */
  getReferralHistory: (page: { pageNo: number }) => referrals<InstantReferralHistoryPage>("history", page),
  // The shape of this answer is left to the caller to name.
  getReferralConfig: <Answer>() => referrals<Answer>("config"),
};
