import type { SettingsState } from "../marketplace/settings";
import type { CartCouponData, TrayCoupon } from "./CartData";

/** The cart may hold a code that the server refused: the reason then stands beside it. */
export function getCouponStatus(coupon?: CartCouponData | null): "none" | "applied" | "rejected" {
  if (!coupon?.code) return "none";
  return coupon.error || coupon.errorHTML ? "rejected" : "applied";
}

/** The coupon centre shows the one or the other list of coupons: the newer one, unless a test says otherwise. */
export const showsNewerCoupons = ({ coupon_center_v3: test }: SettingsState["abTests"]): boolean =>
  Boolean(test?.config?.showCouponCenterV3 ?? 1);

export const isLocked = ({ state }: TrayCoupon): boolean => state === "locked";
export const isForMembers = ({ validCustomerType }: TrayCoupon): boolean => validCustomerType === "zarn_one";

/** As events count. */
export const flag = (isSet: unknown): 0 | 1 => (isSet ? 1 : 0);
