/** What the top bar of a screen holds. */
export const HeaderTypes = {
  BACK: "back",
  BACK_NO_LOGO: "backNoLogo",
  BACK_FADE: "backFade",
  BACK_SEARCH: "backSearch",
  BACK_ES: "backExperienceSwitcher",
  CLOSE: "close",
  CLOSE_NO_LOGO: "closeNoLogo",
  DONE: "done",
  NONE: "none",
  EMPTY: "empty",
} as const;
export type HeaderType = (typeof HeaderTypes)[keyof typeof HeaderTypes];
