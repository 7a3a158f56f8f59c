/** A free gift, as its sheet shows it. */
export interface InstantFreebieDetails {
  /** A word for it, such as "Free". */
  tag?: string;
  infoText?: string;
  infoTextColor?: string;
  infoBgColor?: string;
  imageKey?: string;
  title?: string;
  subtitle?: string;
  /** What has to be done for it, in its order. */
  steps?: readonly { isReached?: boolean }[];
  statusIcon?: string;
  statusText?: string;
  applicabilityMessage?: string;
  ctaText?: string;
  /** Where the button leads; without it the button only closes the sheet. */
  ctaUrl?: string;
}
