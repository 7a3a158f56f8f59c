/*
 * Lays out a cart that holds something as one list whose sections appear in the order of the
 * array. The shared hook supplies the list props, lines and server modules; the other rows wrap
 * components that get their data here or read the store themselves. The references handed to the
 * freebies and the summary come from the same hook as the list's viewability callbacks, so both
 * have to stay together.
 */
import { StaticPageUtil } from "../../cms/StaticPageUtil";
import { CompoundFlatList } from "../../kit/CompoundFlatList";
import { useAppSelector } from "../../store/AppHooks";
import { BannerView } from "../BannerView";
import { CartFreebie } from "../CartFreebie";
import { CartFreebies } from "../CartFreebies";
import { CartProgressBar } from "../CartProgressBar";
import { CartSummary } from "../CartSummary";
import { CouponBooklet } from "../CouponBooklet";
import { FreeShippingTracker } from "../FreeShippingTracker";
import type { CartBodyProps } from "./CartBody";
import { InstalmentCallouts } from "./InstalmentCallouts";
import { single } from "./lineSections";
import { useCartList } from "./useCartList";
import { VIPBanner } from "./VIPBanner";

const { TOP, MID_HIGH, MID_LOW, BOTTOM } = StaticPageUtil.cmsPosition;

/** Everything that is in the cart, what goes with it and what it comes to. */
export function FilledCart(props: CartBodyProps) {
  // The booklet's state belongs to the caller. useCartScreen keeps it and folds the booklet again
  // whenever the screen appears.
  const { navigator, isCouponBookletCollapsed, toggleCouponBooklet } = props;
  const { listProps, items, referenceOf, header, lines, savedLines, modulesAt } = useCartList(props);
  // A progress bar sent with the cart takes the place of the free-shipping tracker. Without one
  // the tracker gets the invoice's subtotal, or undefined while there is no invoice.
  const { progressBar, invoice, cartFreebies, cartFreebie } = useAppSelector(({ cart }) => cart);
  return (
    <CompoundFlatList
      {...listProps}
      compoundData={[
        header,
        single("vip", () => <VIPBanner />),
        modulesAt(TOP),
        single("progress", () =>
          progressBar ? (
            <CartProgressBar progress={progressBar} />
          ) : (
            <FreeShippingTracker subtotal={invoice?.subtotal} />
          ),
        ),
        lines,
        single("freebies", () => (
          <CartFreebies ref={referenceOf("freebies")} cartFreebies={cartFreebies} navigator={navigator} />
        )),
        single("freebie", () => <CartFreebie cartFreebie={cartFreebie} navigator={navigator} />),
        modulesAt(MID_HIGH),
        single("booklet", () => (
          <CouponBooklet isCollapsed={isCouponBookletCollapsed} onToggle={toggleCouponBooklet} />
        )),
        single("summary", () => <CartSummary ref={referenceOf("summary")} navigator={navigator} />),
        single("instalments", () => <InstalmentCallouts navigator={navigator} items={items} />),
        single("banners", () => <BannerView type={BannerView.BANNER_TYPE.CART} navigator={navigator} />),
        modulesAt(MID_LOW),
        ...savedLines,
        modulesAt(BOTTOM),
      ]}
    />
  );
}
