import { StaticPageUtil } from "../../cms/StaticPageUtil";
import { I18n } from "../../i18n/I18n";
import { CompoundFlatList, section } from "../../kit/CompoundFlatList";
import { Text } from "../../kit/Text";
import { useAppSelector } from "../../store/AppHooks";
import { present } from "../../utils/present";
import { useSameEntries } from "../../utils/useSameEntries";
import { BannerView } from "../BannerView";
import { BundleItem } from "../BundleItem";
import type { CartItemData } from "../CartData";
import { CartFreebie } from "../CartFreebie";
import { CartFreebies } from "../CartFreebies";
import { CartItem } from "../CartItem";
import { CartProgressBar } from "../CartProgressBar";
import { CartSummary } from "../CartSummary";
import { CouponBooklet } from "../CouponBooklet";
import { FreeShippingTracker } from "../FreeShippingTracker";
import type { CartBodyProps } from "./CartBody";
import { CartHeader } from "./CartHeader";
import { InstalmentCallouts } from "./InstalmentCallouts";
import { styles } from "./styles";
import { useCartList } from "./useCartList";
import { VIPBanner } from "./VIPBanner";

const { TOP, MID_HIGH, MID_LOW, BOTTOM } = StaticPageUtil.cmsPosition;
const parentContext = { plx: "page_cart", canonicalUrl: "/cart" };

/** Everything that is in the cart, what goes with it and what it comes to. */
export function FilledCart(props: CartBodyProps) {
  const { navigator, isCouponBookletCollapsed, toggleCouponBooklet } = props;
  const { list, viewabilityConfigCallbackPairs, referenceOf, items, modules } = useCartList(props);
  const cart = useAppSelector((state) => state.cart);
  const customerStatus = useAppSelector(({ customer }) => customer.status);
  const savedItems = useSameEntries(present(cart.savedCartItems));

  const single = (key: string, renderItem: (item: unknown, index: number) => React.ReactNode) =>
    section({ keyExtractor: () => key, renderItem });
  const lines = (data: readonly CartItemData[], isSavedCart: boolean) =>
    section<CartItemData>({
      data,
      keyExtractor: ({ offerCode, bundleCode }) =>
        `${isSavedCart ? "saved" : "line"} ${bundleCode ?? offerCode}`,
      renderItem: (item) => {
        const line = { navigator, isSavedCart, customerStatus, parentContext };
        return item.kind === "bundle" ? (
          <BundleItem {...line} bundle={item} showCartButtons isClickable />
        ) : (
          <CartItem {...line} item={item} />
        );
      },
    });

  return (
    <CompoundFlatList
      ref={list}
      offsetHeader="statusbar"
      isKeyboardAware
      keyboardShouldPersistTaps="handled"
      // Lines keep what is under way about them.
      disableVirtualization
      viewabilityConfigCallbackPairs={viewabilityConfigCallbackPairs}
      contentContainerStyle={styles.content}
      compoundData={[
        single("header", () => <CartHeader {...props} />),
        single("vip", () => <VIPBanner />),
        modules(TOP),
        single("progress", () =>
          cart.progressBar ? (
            <CartProgressBar progress={cart.progressBar} />
          ) : (
            <FreeShippingTracker subtotal={cart.invoice?.subtotal} />
          ),
        ),
        lines(items, false),
        single("freebies", () => (
          <>
            <CartFreebies offers={cart.cartFreebies?.offers} navigator={navigator} />
            <CartFreebie cartFreebie={cart.cartFreebie} navigator={navigator} />
          </>
        )),
        modules(MID_HIGH),
        single("booklet", () => (
          <CouponBooklet isCollapsed={isCouponBookletCollapsed} onToggle={toggleCouponBooklet} />
        )),
        single("summary", (_item, index) => <CartSummary ref={referenceOf(index)} navigator={navigator} />),
        single("instalments", () => <InstalmentCallouts navigator={navigator} items={items} />),
        single("banners", () => <BannerView type={BannerView.BANNER_TYPE.CART} navigator={navigator} />),
        modules(MID_LOW),
        single("saved", () =>
          savedItems.length > 0 ? (
            <Text style={styles.savedTitle} accessibilityRole="header">
              {I18n.t("cart_saved_items")}
            </Text>
          ) : null,
        ),
        lines(savedItems, true),
        modules(BOTTOM),
      ]}
    />
  );
}
