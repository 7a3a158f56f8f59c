export const ExperienceSwitcher = {
  /** On wider screens the switcher takes its larger sizes. */
  SMALL_SCREEN_WIDTH_THRESHOLD: 390,
  /** More marketplaces than these scroll. */
  MAX_NON_SCROLLABLE_MARKETPLACES: 4,
} as const;
