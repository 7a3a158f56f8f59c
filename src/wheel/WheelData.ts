/** What every call of the wheel answers with. */
export interface WheelAnswer<Payload> {
  status?: "success" | "error";
  data?: (Payload & { error?: undefined }) | { error?: { message?: string } };
}

export interface WheelSegment {
  title?: string;
  /** The marketplace that its prize is for. */
  mpCode?: string;
}

export interface WheelData {
  segments?: readonly WheelSegment[];
  remainingSpins?: number;
  /** ISO text: when there are new spins. */
  spinsRefreshTime?: string;
  /** The page that tells how to play. */
  htpUrl?: string;
  logoUrl?: string;
}

export interface WheelReward {
  spinCode?: string;
  /** Anything but "processed" and "delayed": it is still being prepared. */
  status?: string;
  type?: "unlock_coupon" | "try_again" | (string & {});
  mpCode?: string;
  couponCode?: string;
  title?: string;
  text?: string;
  /** ISO text: when it was won. */
  createdAt?: string;
  /** ISO text: until when it can be used. */
  expiresAt?: string;
  /** The same in words, as simple markup. */
  expiryMessage?: string;
}

export interface SpinData {
  reward?: WheelReward;
  /** The position of the segment that the wheel has to stop at. */
  segment?: number;
}

export interface WheelRewardsPage {
  logoUrl?: string;
  rewards?: readonly WheelReward[];
  tncUrl?: string;
}
