/*
 * Lists the coupons that the store holds for the cart, each as a ticket with a button that applies
 * it or takes it off. The component keeps no state of its own: coupons, the current coupon and the
 * loading flag come from the store, and whether the list is collapsed belongs to the parent. A
 * press dispatches a cart action, and the new look follows once the store has changed.
 */
import { View } from "react-native";
import { I18n } from "../../i18n/I18n";
import { Button } from "../../kit/Button";
import { HtmlView } from "../../kit/HtmlView";
import { Image } from "../../kit/Image";
import { Text } from "../../kit/Text";
import { Ticket } from "../../kit/Ticket";
import { useAppDispatch, useAppSelector } from "../../store/AppHooks";
import { StyleSheet } from "../../theme/StyleSheet";
import { ThemeManager } from "../../theme/ThemeManager";
import { present } from "../../utils/present";
import { CartActions } from "../CartActions";
import { getCouponStatus } from "../coupons";

export interface CouponBookletProps {
  /**
   * Has to be flipped by the parent in onToggle, otherwise the button for more does nothing.
   */
  isCollapsed: boolean;
  onToggle: () => void;
}

/**
 * Serves both as the length of the short list and as the limit for the toggle: with 5 coupons 2
 * are shown beside a toggle, with 2 there is no toggle.
 */
const shownWhileCollapsed = 2;

/** The coupons that apply to the cart, to tear off. */
export function CouponBooklet({ isCollapsed, onToggle }: CouponBookletProps) {
  const dispatch = useAppDispatch();
  const coupons = present(useAppSelector(({ cart }) => cart.applicableCoupons));
  const coupon = useAppSelector(({ cart }) => cart.coupon);
  const isLoading = useAppSelector(({ cart }) => cart.couponIsLoading);
  // Stays below the selectors, since hooks must run in the same number and order on every render.
  if (coupons.length === 0) return null;
  // A coupon may sit in the store without being applied, for example after a refusal, so its code
  // counts only with the right status.
  const appliedCode = getCouponStatus(coupon) === "applied" ? coupon?.code : undefined;
  return (
    <View style={styles.section}>
      <Text style={styles.title} accessibilityRole="header">
        {I18n.t("coupon_booklet_title")}
      </Text>
      <Text style={styles.subtitle}>{I18n.t("coupon_booklet_subtitle")}</Text>
      {(isCollapsed ? coupons.slice(0, shownWhileCollapsed) : coupons).map(({ code = "", message }) => {
        // The default for code matters here: with no coupon applied appliedCode is undefined, and
        // a coupon without a code would otherwise equal it and offer removal.
        const isApplied = code === appliedCode;
        const title = I18n.t(isApplied ? "remove" : "apply");
        // The code is the key, so codes must differ within the list. While a coupon request is
        // loading every button is disabled, which prevents a second action on top of the first.
        return (
          <Ticket key={code} notch={12} style={styles.ticket}>
            {isApplied ? <Image source={ThemeManager.icons.couponValid()} style={styles.checkmark} /> : null}
            <HtmlView value={message} stylesheet={{ p: styles.message }} style={styles.grow} />
            <Button
              title={title}
              accessibilityLabel={`${title}: ${code}`}
              disabled={isLoading}
              onPress={() =>
                dispatch(isApplied ? CartActions.removeCartCoupon() : CartActions.applyCartCoupon(code, true))
              }
              style={[styles.button, isLoading && styles.disabled]}
              textStyle={styles.buttonText}
            />
          </Ticket>
        );
      })}
      {coupons.length > shownWhileCollapsed ? (
        <Button
          title={I18n.t(isCollapsed ? "view_more" : "view_less")}
          accessibilityState={{ expanded: !isCollapsed }}
          onPress={onToggle}
          textStyle={styles.toggle}
        />
      ) : null}
    </View>
  );
}

/**
 * Declared below the component, which works because it is read at render, after the module has
 * loaded. The fixed button width keeps the messages from shifting when the label changes between
 * apply and remove.
 */
const styles = StyleSheet.create({
  section: { marginTop: 10, padding: "$edgeSpacing", gap: 10, backgroundColor: "$whiteColor" },
  title: { fontSize: 18, fontWeight: "bold" },
  subtitle: { marginTop: -6, fontSize: 14 },
  ticket: {
    minHeight: 48,
    flexDirection: "row",
    alignItems: "center",
    gap: 8,
    paddingVertical: 6,
    paddingStart: 16,
    paddingEnd: 14,
    borderRadius: 8,
  },
  checkmark: { width: 18, height: 18 },
  grow: { flex: 1 },
  message: { fontSize: 14, color: "$charcoalGreyColor" },
  button: { width: 81, minHeight: 30, borderRadius: 6, backgroundColor: "$greenColor" },
  disabled: { opacity: 0.5 },
  buttonText: { fontSize: 14, fontWeight: "bold", color: "$whiteColor" },
  toggle: { fontWeight: "bold", color: "$accentColor" },
});
