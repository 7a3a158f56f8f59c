/** "Deals of the day!" is "deals_of_the_day". */
export const snakeCase = (text = ""): string =>
  (String(text).match(/[\p{L}\p{M}\p{N}]+/gu) ?? []).map((word) => word.toLowerCase()).join("_");
