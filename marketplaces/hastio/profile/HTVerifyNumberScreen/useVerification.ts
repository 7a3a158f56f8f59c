import { useCallback, useEffect, useRef, useState } from "react";
import { CustomerActions } from "../../../../src/account/CustomerActions";
import { PhoneVerificationService } from "../../../../src/account/PhoneVerificationService";
import { getDefaultApiError } from "../../../../src/api/getDefaultApiError";
import { isRefusal } from "../../../../src/api/isRefusal";
import { I18n } from "../../../../src/i18n/I18n";
import type { ScreenNavigator } from "../../../../src/navigation/ScreenNavigator";
import { useAppDispatch } from "../../../../src/store/AppHooks";
import { presentTexts } from "../../../../src/utils/presentTexts";
import { toAmount } from "../../../../src/utils/toAmount";
import { useIsHere } from "../../../../src/utils/useIsHere";
import { htNavigation } from "../../navigation/htNavigation";

const digitsOf = (phone: string) => phone.replace(/\D/g, "");

/** For a code whose answer was lost: it may have proved the number all the same. Nothing where nobody can say. */
async function isKnown(phone: string): Promise<boolean | undefined> {
  const answer = await PhoneVerificationService.getVerifiedPhones().catch(() => undefined);
  return answer && presentTexts(answer.data.data).some((known) => digitsOf(known) === digitsOf(phone));
}

/** Proves by a code that a number is the customer's. The first one goes out at once. */
export function useVerification(phone: string, navigator: ScreenNavigator) {
  const dispatch = useAppDispatch();
  /** How many codes may still be asked for, or why there is none. */
  const [attempts, setAttempts] = useState<number | string>();
  const [error, setError] = useState("");
  const isHere = useIsHere();
  const isProved = useRef(false);

  /** The server has changed the customer's record. */
  const finish = useCallback(() => {
    if (isProved.current) return;
    isProved.current = true;
    const showProfile = () => {
      if (isHere() && navigator.screenIsCurrentlyVisible()) htNavigation(navigator).goToProfile();
    };
    dispatch(CustomerActions.getCustomer(showProfile, showProfile));
  }, [dispatch, isHere, navigator]);

  const requestCode = useCallback(async () => {
    try {
      const { data } = await PhoneVerificationService.sendVerificationCode({ phone });
      if (!isHere()) return;
      setAttempts(toAmount(data?.data?.remaining_attempts));
      // No code comes for a number that is known to be theirs.
      if (data?.isPhoneVerified) finish();
    } catch {
      if (isHere()) setAttempts(I18n.t("ht_profile_too_many"));
    }
  }, [phone, isHere, finish]);
  useEffect(() => void requestCode(), [requestCode]);

  const checkCode = async (code: string) => {
    try {
      await PhoneVerificationService.verifyPhone({ phone, code });
      finish();
    } catch (failure) {
      const isProof = isRefusal(failure) ? false : await isKnown(phone);
      if (isProof) finish();
      else if (isHere()) {
        setError(isProof === false ? I18n.t("ht_profile_invalid_code") : getDefaultApiError(failure));
      }
    }
  };
  return { attempts, error, requestCode, checkCode };
}
