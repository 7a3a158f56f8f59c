const secret =
  "token|cookie|authori[sz]ation|password|secret|cvv|cvc|card_?number|iban|session|otp|signature|encrypted";
/**
 * Apple Pay's token travels as the id of a payment, a gift card's code in the text that passes it on, and a game
 * card's as its serial code.
 */
const secretName = new RegExp(
  `${secret}|^paymentId$|^pin$|gift_?card_?(code|pin)|share_details|serialCode|egyptId`,
  "i",
);
const secretInQuery = new RegExp(`([?&][^=&#]*(?:${secret})[^=&#]*=)[^&#]*`, "gi");
/** The one call whose path ends in a token. */
const secretInPath = /(\/auth\/reset-limit\/)[^/?#]+/gi;
const cardNumber = /(?<!\d)\d(?:[ -]?\d){12,18}(?!\d)/g;
const MASK = "***";

/** Headers or a body as text, without what would let its reader sign in or pay as somebody else. */
export function toLogText(value: unknown): string {
  const text = JSON.stringify(value, (name, member) => (secretName.test(name) ? MASK : member));
  return (text ?? "").replace(cardNumber, MASK);
}

export const toLogAddress = (address: string): string =>
  address.replace(secretInQuery, `$1${MASK}`).replace(secretInPath, `$1${MASK}`);
