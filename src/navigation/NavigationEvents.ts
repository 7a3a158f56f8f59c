/** The ids of the top bar's buttons. */
export const NavigationEvents = {
  back: "zarn-back",
  backFade: "zarn-back-fade",
  backWithConfirmation: "zarn-back-confirmation",
  search: "zarn-search",
  close: "zarn-close",
  done: "zarn-done",
  logo: "zarn-logo",
  experienceSwitcher: "zarn-experience-switcher",
} as const;
