/** A card's expiry while it is typed or pasted: 2 becomes 02, 13 becomes 01/3, 7/26 and 07/2026 become 07/26. */
export const formatExpiry = (text: string): string =>
  text
    // What separates the month says that it is complete.
    .replace(/^\s*(\d)\D+/, "0$1")
    .replace(/\D/g, "")
    .replace(/^[2-9]$/, "0$&")
    .replace(/^1([3-9])$/, "01/$1")
    .replace(/^0+/, "0")
    .replace(/^([01]\d)20(\d\d)$/, "$1$2")
    // No card is good until 2020 any more: a third digit begins the whole year.
    .replace(/^([01]\d)\/?(20\d|\d{1,2}).*$/, "$1/$2");
