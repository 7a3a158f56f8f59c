/** What a sheet says about the membership. All texts but those of the buttons have mark-up. */
export interface FoodVipPopupData {
  title?: string;
  messages?: readonly string[];
  bannerImageUrl?: string;
  headerImageUrl?: string;
  /** The button that leads to the membership, and where. */
  buttonText?: string;
  buttonLink?: string;
  skipButtonText?: string;
  /** How long the sheet stays away once it was shown. */
  cooldownHours?: number;
}
