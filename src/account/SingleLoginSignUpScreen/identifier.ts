const dialCodes: Readonly<Record<string, string>> = { SA: "+966", EG: "+20", AE: "+971" };

export const dialCodeOf = (country: string): string => dialCodes[country] ?? "+971";

export const isPhoneNumber = (entry: string): boolean => /^[0-9]+$/.test(entry);

/** What goes to the identity service: a bare number gets its dial code, anything else stays as it was typed. */
export const toIdentifier = (entry: string, dialCode: string): string =>
  isPhoneNumber(entry) ? dialCode + entry : entry;

/** A new account begins with an e-mail address: a number is refused however it is written. */
export const isWrittenNumber = (entry: string): boolean =>
  /^\+?[0-9]+(\.[0-9]+)?$/.test(entry.replace(/[ ()-]/g, ""));
