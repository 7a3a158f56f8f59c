export interface CouponBookletProps {
  isCollapsed: boolean;
  onToggle: () => void;
}

/** The coupons that apply to the cart, to tear off. */
export function CouponBooklet(_props: CouponBookletProps): null {
  return null;
}
