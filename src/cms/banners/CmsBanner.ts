import type { AdRecord } from "../../analytics/AnalyticsAds";
import type { CountDown } from "../../kit/CountDownTimer";
import type { AdLabel } from "../../kit/Sponsored";
import type { Frame, TrackingRecord } from "../CmsPage";

export interface SupportLink {
  linkText?: string;
  linkUrl?: string;
  emphasis?: boolean;
}

/** One banner of a row: a picture, a video or an animation, with its words and its link. */
export interface CmsBanner extends AdRecord {
  imageUrl?: string | null;
  /** A key of the picture service, in place of an address. */
  imagePath?: string;
  /** Height in per cent of the width. */
  ratio?: number;
  videoUrl?: string;
  lottieUrl?: string;
  isCurved?: boolean;
  linkUrl?: string;
  /** What the picture says, for who can't see it. */
  altText?: string;
  titleText?: string;
  summaryText?: string;
  ctaText?: string;
  ctaBgColor?: string;
  ctaColor?: string;
  titleTextFontSize?: number;
  titleTextFontWeight?: "normal" | "bold";
  titleTextLetterSpacing?: number;
  summaryTextFontSize?: number;
  summaryTextFontWeight?: "normal" | "bold";
  textAlign?: "left" | "center" | "right";
  supportLinks?: readonly SupportLink[];
  countdown?: CountDown;
  isAdBanner?: boolean;
  /** The look of the word that marks an advertisement. */
  label?: AdLabel;
  gapt?: TrackingRecord | null;
}

/** Only what moves must know whether it is on the screen. */
export const isMoving = ({ videoUrl, lottieUrl }: CmsBanner): boolean => Boolean(videoUrl || lottieUrl);

/** A row of banners. The type and the members that it reads choose the layout. */
export interface BannerRow extends Frame {
  banners?: readonly (CmsBanner | null | undefined)[];
  /** Grid, strip and scroller. */
  numPerRow?: number;
  /** Carousel: banners to a row's width, fractions allowed. */
  numPerView?: number;
  innerSpacing?: number;
  isHighlighted?: boolean;
  /** Carousel and slider: whether it turns by itself. A slider does unless this is false. */
  autoScroll?: boolean;
  showViewMore?: boolean;
  viewMoreRow?: number;
  rowsPerGroup?: number;
  showScrollerArrow?: boolean;
  showScrollerArrowText?: boolean;
}

/** The banners of a row; the server may leave holes. */
export const bannersOf = ({ banners }: BannerRow): CmsBanner[] =>
  (banners ?? []).flatMap((banner) => banner ?? []);
