import { useCallback, useEffect, useRef } from "react";
import { useCouponEntry } from "../../../../src/cart/CouponField";
import { I18n } from "../../../../src/i18n/I18n";
import { useAppDispatch, useAppSelector } from "../../../../src/store/AppHooks";
import { GroceryCartActions } from "../../GroceryCartActions";
import { GroceryUtils } from "../../GroceryUtils";

/** In a browser the button that is pressed takes the focus first, and must still be there at the end of the press. */
const PRESS = 250;

/** The coupon of the cart, and the one that is being typed. */
export function useCoupon() {
  const dispatch = useAppDispatch();
  const applied = useAppSelector(({ groceryCart }) => groceryCart.cartData.discount?.couponCode);
  const refusal = useAppSelector(({ groceryCart }) => groceryCart.couponCodeError);
  const error = refusal && (refusal.message || I18n.t("grocery_coupon_refused"));
  const isLoading = useAppSelector(({ groceryCart }) => groceryCart.isCouponLoading);

  const { text, setText, isActive, setActive } = useCouponEntry();
  const leaving = useRef<ReturnType<typeof setTimeout>>(undefined);
  useEffect(() => () => clearTimeout(leaving.current), []);
  const activate = useCallback(
    (isOn: boolean) => {
      clearTimeout(leaving.current);
      if (isOn) setActive(true);
      else leaving.current = setTimeout(() => setActive(false), PRESS);
    },
    [setActive],
  );

  /** With a code typed the focus goes to the button that applies it, else to the checkout's. */
  const onTab = () => {
    if (text.trim()) return;
    clearTimeout(leaving.current);
    setActive(false);
  };

  /** Without a code the one that the cart has is taken off. */
  const applyCoupon = (couponCode = "") => {
    if (isLoading) return;
    if (!couponCode) dispatch(GroceryCartActions.setCouponCode({ couponCode }));
    else GroceryUtils.applyCoupon({ couponCode, onDone: (discount) => !discount?.error && setText("") });
  };
  return {
    entry: { text, setText, isActive, setActive: activate, onTab },
    applied,
    error,
    isLoading,
    applyCoupon,
    /** Back to what the cart has. */
    forgetRefused: () => dispatch(GroceryCartActions.clearCouponErrorMessage()),
  };
}

export type Coupon = ReturnType<typeof useCoupon>;
