/*
 * Takes a phone number through its proof: a code is requested, typed by the customer and sent back
 * until the server accepts it. State changes go through one merging setter, and requests run under
 * a shared counter from which isLoading is derived. On mount a code is sent at once, unless the
 * number is already verified or has to be typed first. A successful send starts the resend lock
 * and later shows the alternatives that the server offered. An accepted code, or a send that finds
 * the number verified already, ends in onVerify.
 */
import { useEffect, useRef, useState } from "react";
import { AnalyticsZAT } from "../../analytics/AnalyticsZAT";
import { getDefaultApiError } from "../../api/getDefaultApiError";
import { FormUtils } from "../../kit/FormUtils";
import { amountOf } from "../../utils/amountOf";
import { useIsHere } from "../../utils/useIsHere";
import { useLatest } from "../../utils/useLatest";
import { CustomerService } from "../CustomerService";
import { PhoneVerificationService, type SentCode, type VerifyMethod } from "../PhoneVerificationService";

export interface VerificationRequest {
  /** "" for none. */
  phoneNumber?: string;
  isPhoneVerified?: boolean;
  /** The customer's own number is added or changed: it is typed first. */
  isPrimaryPhoneUpdate?: boolean;
  orderNumber?: string;
  addressId?: string | number;
  location?: string;
  /** Where the customer came from, for events. */
  previousContext?: string;
  /** Gets the number that is now proved. */
  onVerify?: (phone: string) => void;
}

/**
 * In milliseconds: a code sent at 10:00:00 sets the end of the lock to 10:00:15, and the options
 * appear at 10:00:14.
 */
const RESEND_LOCK = 15_000;
/** A second before the lock opens. */
const OPTIONS_DELAY = 14_000;

export function usePhoneVerification(request: VerificationRequest) {
  const { isPrimaryPhoneUpdate = false, previousContext: plx = "" } = request;
  const [state, setState] = useState({
    isVerified: request.isPhoneVerified ?? false,
    isChangingPhoneNumber: isPrimaryPhoneUpdate,
    currentPhoneNumber: request.phoneNumber ?? "",
    /** From the first one on there is a step to go back to from the typing of a number. */
    hasSentCode: false,
    code: "",
    error: "",
    /** "" while no lock runs. */
    resendDisabledExpires: "",
    remainingAttempts: 0,
    showIvr: false,
    showSkip: false,
    showSms: false,
    isInternationalPhoneEnabled: false,
  });
  /** Answers that are awaited. */
  const [waiting, setWaiting] = useState(0);
  const isHere = useIsHere();
  const latest = useLatest(state);

  // Merges into the state current at that moment, so two changes made in a row don't undo each
  // other. Answers may arrive after the screen has gone, hence the check.
  const change = (changes: Partial<typeof state>) => {
    if (isHere()) setState((current) => ({ ...current, ...changes }));
  };
  // Counts instead of setting a flag, because requests can overlap: with two under way the count
  // goes 1, 2, 1, 0, and isLoading stays true until the last one settles. The finally lowers it
  // after a failure too, and the error still reaches the caller.
  const awaitAnswer = async <Answer>(ask: Promise<Answer>): Promise<Answer> => {
    setWaiting((count) => count + 1);
    try {
      return await ask;
    } finally {
      if (isHere()) setWaiting((count) => count - 1);
    }
  };
  const track = (event: string, status: string, phone: string) =>
    AnalyticsZAT.track(event, { plx, status, country_code: FormUtils.getPhoneParts(phone).countryCode });
  const bodyFor = (phone: string) => ({
    phone,
    is_primary: isPrimaryPhoneUpdate,
    orderNr: request.orderNumber,
    id_address: request.addressId,
    location: request.location,
  });

  const offerOptions = ({ data }: SentCode) =>
    change({
      showIvr: data?.show_ivr ?? false,
      showSkip: data?.show_skip ?? false,
      showSms: data?.show_sms ?? false,
    });

  const sendVerificationCode = async (method: VerifyMethod = "sms", newPhoneNumber?: string) => {
    const { currentPhoneNumber } = latest.current;
    // A number passed in wins over the stored one, which is replaced once the server has taken the
    // new one. After a failed send the old number and the typing step therefore stay as they were.
    const phone = newPhoneNumber ?? currentPhoneNumber;
    change({ code: "", error: "" });
    let answer: SentCode;
    try {
      const body = { ...bodyFor(phone), verify_method: method };
      answer = (await awaitAnswer(PhoneVerificationService.sendVerificationCode(body))).data ?? {};
    } catch (error) {
      // Before the first code nobody has said what is on offer, and there must be a way on.
      const showSms = latest.current.showSms || !latest.current.hasSentCode;
      change({ error: getDefaultApiError(error), showSms });
      track("phone_verification_otp_sent", "invalid", currentPhoneNumber);
      return;
    }
    track("phone_verification_otp_sent", "valid", currentPhoneNumber);
    const isVerified = answer.isPhoneVerified ?? false;
    change({
      isVerified,
      isChangingPhoneNumber: false,
      hasSentCode: true,
      currentPhoneNumber: phone,
      resendDisabledExpires: new Date(Date.now() + RESEND_LOCK).toISOString(),
      remainingAttempts: amountOf(answer.data?.remaining_attempts),
    });
    setTimeout(() => offerOptions(answer), OPTIONS_DELAY);
    // The server may know the number already; then no code has to be submitted and the caller is
    // told right away.
    if (isVerified) request.onVerify?.(phone);
  };

  // The code can be passed directly, which spares a caller from waiting until setCode has reached
  // the state.
  const submitCode = async (code = latest.current.code) => {
    const { currentPhoneNumber } = latest.current;
    change({ error: "" });
    try {
      await awaitAnswer(PhoneVerificationService.verifyPhone({ ...bodyFor(currentPhoneNumber), code }));
    } catch (error) {
      change({ error: getDefaultApiError(error) });
      track("phone_verification_otp_submitted", "failed", currentPhoneNumber);
      return;
    }
    change({ isVerified: true });
    track("phone_verification_otp_submitted", "success", currentPhoneNumber);
    request.onVerify?.(currentPhoneNumber);
  };

  // The ref keeps the function of the first render, so the effect below can have an empty
  // dependency list and later renders don't send another code.
  const begin = useRef(() => {
    if (!request.isPhoneVerified && !isPrimaryPhoneUpdate) void sendVerificationCode();
    // The code can be entered meanwhile.
    CustomerService.getCountryPhoneCodes().then(
      ({ data }) => change({ isInternationalPhoneEnabled: data?.is_country_intl_phones_enabled ?? false }),
      () => undefined,
    );
  });
  useEffect(() => begin.current(), []);

  // Remembers the previous value, so the event marks the step from typing a number to entering its
  // code. A flow that starts without typing sends no event here on mount.
  const wasChanging = useRef(state.isChangingPhoneNumber);
  useEffect(() => {
    if (wasChanging.current && !state.isChangingPhoneNumber) {
      AnalyticsZAT.track("phone_verification_screen", { plx });
    }
    wasChanging.current = state.isChangingPhoneNumber;
  }, [state.isChangingPhoneNumber, plx]);

  return {
    ...state,
    isLoading: waiting > 0,
    sendVerificationCode,
    submitCode,
    setCode: (code: string) => change({ code, error: "" }),
    setChangingPhoneNumber: (isChangingPhoneNumber: boolean) => change({ isChangingPhoneNumber, error: "" }),
    endLock: () => change({ resendDisabledExpires: "" }),
  };
}
