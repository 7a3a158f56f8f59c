import { useState } from "react";
import { PhoneVerificationService } from "../../account/PhoneVerificationService";
import { getDefaultApiError } from "../../api/getDefaultApiError";
import { amountOf } from "../../utils/amountOf";
import { useIsHere } from "../../utils/useIsHere";

const RESEND_WAIT = 30_000;

const initialState = {
  isLoading: false,
  isVerified: false,
  /** The number is typed; otherwise the code. */
  isEditing: true,
  code: "",
  currentPhoneNumber: "",
  /** "" while another code can be asked for. */
  resendExpiryTime: "",
  remainingAttempts: 0,
  showSms: false,
  error: "",
};

/** Sends a code to a number and checks it. The number belongs to no address and no order. */
export function useOtp(onVerify?: (phone: string) => void, onSubmit?: (isEditing: boolean) => void) {
  const [state, setState] = useState(initialState);
  const isHere = useIsHere();
  const change = (changes: Partial<typeof state>) => setState((last) => ({ ...last, ...changes }));
  const show = (isEditing: boolean) => {
    change({ isEditing, error: "" });
    onSubmit?.(isEditing);
  };

  const sendVerificationCode = async (phone: string) => {
    change({ currentPhoneNumber: phone, isLoading: true, code: "", error: "" });
    try {
      const body = { phone, id_address: 0, verify_method: "sms" } as const;
      const answer = (await PhoneVerificationService.sendVerificationCode(body)).data ?? {};
      if (!isHere()) return;
      const isVerified = answer.isPhoneVerified ?? false;
      change({
        isVerified,
        isLoading: false,
        currentPhoneNumber: answer.phone || phone,
        resendExpiryTime: new Date(Date.now() + RESEND_WAIT).toISOString(),
        remainingAttempts: amountOf(answer.data?.remaining_attempts),
        showSms: answer.data?.show_sms ?? false,
      });
      show(false);
      if (isVerified) onVerify?.(answer.phone || phone);
    } catch (failure) {
      if (isHere()) change({ isLoading: false, error: getDefaultApiError(failure) });
    }
  };

  const submitCode = async () => {
    const { currentPhoneNumber: phone, code } = state;
    change({ isLoading: true, error: "" });
    try {
      await PhoneVerificationService.verifyPhone({ phone, id_address: 0, code });
      if (!isHere()) return;
      change({ isLoading: false, isVerified: true });
      onVerify?.(phone);
    } catch (failure) {
      if (isHere()) change({ isLoading: false, error: getDefaultApiError(failure) });
    }
  };

  return { state, change, show, sendVerificationCode, submitCode };
}
