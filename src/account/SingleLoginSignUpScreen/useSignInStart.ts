/*
 * Starts two independent requests when the screen mounts, one for the dial codes and, if a token
 * was given, one to reset the rate limit, and hands back what they brought with a loading flag for
 * each.
 */
import { useEffect, useRef, useState } from "react";
import { AnalyticsZAT } from "../../analytics/AnalyticsZAT";
import { getDefaultApiError } from "../../api/getDefaultApiError";
import { present } from "../../utils/present";
import { type CountryPhoneCode, CustomerService } from "../CustomerService";

export interface Notice {
  message: string;
  isError: boolean;
}

/** What the sign-in asks the server when it opens: the dial codes, and another chance for who comes with a token. */
export function useSignInStart(resetToken?: string) {
  const [countries, setCountries] = useState<readonly CountryPhoneCode[]>([]);
  const [isLoadingCountries, setLoadingCountries] = useState(true);
  const [isResetting, setResetting] = useState(!!resetToken);
  const [notice, setNotice] = useState<Notice>();
  // Holds the token of the first render, so a later change of the argument asks nothing again.
  const token = useRef(resetToken).current;

  useEffect(() => {
    AnalyticsZAT.track("signin_page", { signin_version: "v2" });
    // A failure leaves the list empty without a notice, but still ends the loading.
    CustomerService.getCountryPhoneCodes("sign-in")
      .then(({ data }) => setCountries(present(data?.country_phone_codes)))
      .catch(() => undefined)
      .finally(() => setLoadingCountries(false));
    // Without a token `isResetting` began as false, so there is nothing left to end.
    if (!token) return;
    CustomerService.resetRateLimit(token)
      .then(
        ({ data }) => setNotice({ message: data?.message ?? "", isError: false }),
        (error) => setNotice({ message: getDefaultApiError(error), isError: true }),
      )
      .finally(() => setResetting(false));
  }, [token]);

  return { countries, isLoadingCountries, isResetting, notice, hideNotice: () => setNotice(undefined) };
}
