/** Whether an order can be rated, and how it was. */
export interface InstantOrderRatingInfo {
  /** Now. */
  canBeRated?: boolean;
  /** The rating that was given can be changed. */
  canBeEdited?: boolean;
  rateOrderIcon?: string;
  /** With mark-up. */
  rateOrderText?: string;
  rateOrderTextColor?: string;
  ratingBadge?: { rating?: string; bgColor?: string; textColor?: string };
  /** With mark-up. */
  editRatingLabel?: string;
  editRatingLabelColor?: string;
}

/** A delivered order that the server asks about. */
export interface InstantOrderRatingCallout {
  orderNr?: string;
  title?: string;
  subtitle?: string;
  /** Image keys of what was ordered, and how many more there were. */
  images?: readonly string[];
  extraItems?: number;
  deliveredOnText?: string;
}

export interface InstantOrderRatingTag {
  code: string;
  text?: string;
  /** Whoever chooses it can say more. */
  withComment?: boolean;
}

/** What can be said with a press, for a number of stars. */
export interface InstantOrderRatingTagGroup {
  title?: string;
  subtitle?: string;
  tags?: readonly InstantOrderRatingTag[];
  commentPlaceholder?: string;
}

/** What an order is asked about, and what the customer has said before. */
export interface InstantOrderRatingForm {
  questionCode?: string;
  title?: string;
  subtitle?: string;
  /** By the number of stars. */
  tagGroups?: Readonly<Record<string, InstantOrderRatingTagGroup>>;
  /** 1 to 5. */
  rating?: number;
  tags?: readonly string[];
  comment?: string;
}

export interface InstantOrderRatingRequest {
  orderNr: string;
  questionCode?: string;
  /** 1 to 5. */
  rating: number;
  tags: readonly string[];
  comment: string;
}

/** The thanks for a rating. */
export interface InstantOrderRatingSuccessConfig {
  icon?: string;
  title?: string;
  subtitle?: string;
  ctaText?: string;
  /** A link. */
  cta?: string;
  /** None or 0 where it stays until it is closed. */
  closeAfterSeconds?: number;
}
