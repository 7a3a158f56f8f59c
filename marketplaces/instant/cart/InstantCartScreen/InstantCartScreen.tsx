/*
 * Draws the cart as one list of sections above a bottom bar, and joins the hooks that load the
 * cart and place the order. The result of useInstantCart is created once here and handed down, so
 * the payment section, the tip, the bar and the order work on the same state; much of the rest is
 * read from the store. Presses in the sections come back up as callbacks, which open overlays or
 * load the cart again. A lost order replaces the whole screen; otherwise a cart that is still
 * filling goes before a veil, and a veil before the store's own screen state.
 */
import { useRef } from "react";
import { Platform, View } from "react-native";
import { customerStatusHandler } from "../../../../src/account/customerStatusHandler";
import { useEmptiedCart } from "../../../../src/account/useEmptiedCart";
import { AnalyticsZAT } from "../../../../src/analytics/AnalyticsZAT";
import { useIsFilling } from "../../../../src/basket/useIsFilling";
import type { CmsModuleItem } from "../../../../src/cms/CmsPage";
import { Module } from "../../../../src/cms/Module";
import { keyOfRow, useRows } from "../../../../src/cms/useRows";
import { useVisibility } from "../../../../src/cms/useVisibility";
import { I18n } from "../../../../src/i18n/I18n";
import { CompoundFlatList, type CompoundFlatListHandle, section } from "../../../../src/kit/CompoundFlatList";
import { FeedbackView } from "../../../../src/kit/FeedbackView";
import { useIsCramped } from "../../../../src/kit/useIsCramped";
import { TabBarItemIndex } from "../../../../src/marketplace/TabBarItemIndex";
import { VIPToast } from "../../../../src/membership/VIPToast";
import { oneAtATime } from "../../../../src/navigation/oneAtATime";
import type { ScreenNavigator } from "../../../../src/navigation/ScreenNavigator";
import { StillWhileCovered } from "../../../../src/navigation/StillWhileCovered";
import type { ScreenComponent, ScreenProps } from "../../../../src/navigation/screens";
import { useIsActiveScreen } from "../../../../src/navigation/useIsActiveScreen";
import { LostOrder } from "../../../../src/ordering/LostOrder";
import { useAppSelector } from "../../../../src/store/AppHooks";
import { appStore } from "../../../../src/store/appStore";
import { CustomerState, ScreenState } from "../../../../src/store/states";
import { StyleSheet } from "../../../../src/theme/StyleSheet";
import { InstantCartCTACodes } from "../../instantConstants";
import { instantBasket } from "../InstantCartService";
import { InstantCartToastMessage } from "../InstantCartToastMessage";
import { BottomBar, DeliveryStrip } from "./BottomBar";
import { DeliverySection } from "./DeliverySection";
import { ItemsSection } from "./ItemsSection";
import { PaymentSection } from "./PaymentSection";
import { CouponRow, GiftingRow } from "./Rows";
import { SummarySection } from "./SummarySection";
import { type TipHandle, TipSection } from "./TipSection";
import { useInstantCart } from "./useInstantCart";
import { useInstantOrder } from "./useInstantOrder";
import { useMembershipOffer } from "./useMembershipOffer";

/** The quick shop's cart, which is its checkout, too. */
export const InstantCartScreen: ScreenComponent = ({ navigator }: ScreenProps) => (
  <StillWhileCovered navigator={navigator}>
    <Cart navigator={navigator} />
  </StillWhileCovered>
);

/**
 * These serve both as row keys and as targets of scrollToItemKey, so a row and the scroll to it
 * can't drift apart.
 */
const [PAYMENT, TIP] = ["payment", "tip"];
/**
 * Kept outside the component so that the modules get the same parentContext object on each render.
 */
const page = { canonicalUrl: "/cart", plx: "page_cart", pageName: "page_cart" };

/**
 * A section of one fixed row: it passes no data, unlike the modules' section, and its key doesn't
 * depend on any item. Keys have to differ from one another within the list.
 */
const row = (key: string, render: () => React.ReactNode) =>
  section({ keyExtractor: () => key, renderItem: render });

/**
 * A component of its own, so that its hooks run beneath StillWhileCovered and not beside it.
 */
function Cart({ navigator }: { navigator: ScreenNavigator }) {
  // Null until the list is mounted, for instance while a lost order is shown, hence the optional
  // calls on it and on tip.
  const list = useRef<CompoundFlatListHandle>(null);
  const tip = useRef<TipHandle>(null);
  // The two halves belong together: handler goes to the list as its viewability callbacks, and
  // referenceOf gives each module the ref for its key.
  const { handler, referenceOf } = useVisibility();
  const cart = useInstantCart(navigator);
  const { loadData, cards, setMethod, addCard } = cart;
  const isActiveScreen = useIsActiveScreen(navigator);
  const opener = oneAtATime(navigator);

  // Brings the payment row into view, then opens the sheet over it. The section, the bottom bar,
  // the order hook and the server's buttons all come through here.
  const choosePayment = () => {
    list.current?.scrollToItemKey(PAYMENT);
    // Read at the moment of the press, not by a selector: the sheet gets the newest cart, and Cart
    // needn't render again whenever one of these values changes.
    const data = appStore.getState()?.instantCart.cartData;
    const { paymentMethodDetails, paymentMethodCode, paymentToken, codFeeText, walletAmount } = data ?? {};
    void opener.showOverlay({
      screen: "zarn.InstantSelectPaymentMethodScreen",
      passProps: {
        paymentMethodDetails,
        paymentMethodCode,
        paymentToken,
        // Nobody knows a customer's cards where loading them has failed: then the sheet asks.
        paymentCards: cart.config || isGuest ? cards : undefined,
        paymentOutageMessage: data?.modalPaymentOutageMessage,
        codFeeText,
        // A method without a card leaves token and mask undefined, which clears those of an
        // earlier card from the request. walletAmount is the one read when the sheet opened; it
        // goes along so that the choice of a method carries the credits already in use.
        onSelectedMethod: (code, card) =>
          setMethod({
            paymentMethodCode: code,
            paymentToken: card?.id,
            creditCardMask: card?.ccMasked,
            walletAmount,
          }),
        // Uses navigator itself and not opener, since this overlay is opened from within the sheet
        // that opener has just shown.
        onAddNewCard: () =>
          void navigator.showOverlay({
            screen: "zarn.InstantAddPaymentCardScreen",
            passProps: {
              supportedCardSchemes: paymentMethodDetails?.supportedCardSchemes,
              onCreateCard: addCard,
            },
          }),
      },
    });
  };
  // Acts on the codes the server puts behind buttons. Two of them open something; with any other
  // code the press is at most tracked, and without an event it isn't tracked either.
  const onCTAPress = (code: string, event?: string) => {
    if (event) AnalyticsZAT.track(event);
    if (code === InstantCartCTACodes.PAYMENT_SELECTION) choosePayment();
    if (code !== InstantCartCTACodes.BUNDLE_MODAL) return;
    const modal = appStore.getState()?.instantCart.cartData.bundleModal;
    void opener.showOverlay({ screen: "zarn.InstantBundlesSummaryScreen", passProps: { modal } });
  };
  // Answers whether the tip still needs the customer, and scrolls to it if so. Anything but a
  // plain true from settle, including no mounted tip at all, counts as settled and gives false.
  const settleTip = () => {
    const isOpen = tip.current?.settle() === true;
    if (isOpen) list.current?.scrollToItemKey(TIP);
    return isOpen;
  };
  // The second argument turns true with the first counted load, so 0 loads gives false and 1 or
  // more gives true.
  useMembershipOffer(navigator, cart.loads > 0);
  // The order hook gets the means to load the cart, ask for a payment method and empty the card's
  // code, which lives in cart and not in the order.
  const order = useInstantOrder(navigator, { loadData, choosePayment, forgetCode: () => cart.setCvv("") });

  const state = useAppSelector(({ instantCart }) => instantCart.screenState);
  const message = useAppSelector(({ instantCart }) => instantCart.message);
  const isEmpty = useAppSelector(({ instantCart }) => instantCart.cartData.items.length === 0);
  const isGuest = useAppSelector(({ customer }) => customer.status === CustomerState.SIGNED_OUT);
  useEmptiedCart(isEmpty);
  const isFilling = useIsFilling(instantBasket);
  const isAddressLoading = useAppSelector(({ address }) => address.screenState === ScreenState.LOADING);
  const modules = useRows(useAppSelector(({ instantCart }) => instantCart.cartData.modules));

  const isCramped = useIsCramped();

  const goHome = () => navigator.switchToTab(TabBarItemIndex.HOME);
  // Hands itself over as a callback, which works because the name is read at the press, after it
  // has been assigned. The cart is loaded again through the last callback.
  const signIn = () => customerStatusHandler(navigator, signIn, () => loadData());
  // Has to stay below the hooks: a return above one of them would change how many run from one
  // render to the next, which React doesn't allow.
  if (order.stage === "lost") {
    return <LostOrder onGoToCart={goHome} buttonText={I18n.t("CONTINUE_SHOPPING")} />;
  }
  // A loading address veils a cart with products, but not an empty one, which has nothing to
  // cover. A busy order veils either.
  const isVeiled = order.stage === "busy" || (isAddressLoading && !isEmpty);
  // The first product may still be on its way.
  const isAwaited = isEmpty && isFilling && state !== ScreenState.ERROR;
  // The order of the cases matters. An empty cart that is filling shows LOADING even while the
  // address loads; two products and a loading address give RELOADING; with neither, the store's
  // state decides. An ERROR switches the waiting off, so that the message and its retry button can
  // appear.
  return (
    <View style={styles.screen}>
      <FeedbackView
        state={isAwaited ? ScreenState.LOADING : isVeiled ? ScreenState.RELOADING : state}
        offsetHeader="statusbar"
        emptyView={{
          isVisible: isEmpty,
          type: "INSTANT_EMPTY_CART",
          // Guests have a cart of their own. Whom the server has forgotten finds theirs by signing in.
          buttonText: I18n.t("sign_in"),
          buttonAction: isGuest ? signIn : undefined,
        }}
        errorView={{ message, buttonText: I18n.t("retry"), buttonAction: () => loadData(false) }}
      >
        {() => (
          <>
            <CompoundFlatList
              ref={list}
              offsetHeader="statusbar"
              isKeyboardAware
              shouldHandleItemKeyScroll
              // Android's keyboard goes first.
              keyboardShouldPersistTaps={Platform.OS === "ios" ? "handled" : "never"}
              showsVerticalScrollIndicator={false}
              // Sections keep what is under way in them.
              disableVirtualization
              viewabilityConfigCallbackPairs={handler.viewabilityConfigCallbackPairs}
              contentContainerStyle={styles.content}
              compoundData={[
                row("message", () => <InstantCartToastMessage />),
                row("items", () => <ItemsSection navigator={navigator} onCTAPress={onCTAPress} />),
                section<CmsModuleItem>({
                  data: modules,
                  keyExtractor: keyOfRow,
                  // The ref is looked up by the same keyOfRow that names the row in the list, so
                  // that what is seen and what is drawn match. The index counts within this
                  // section, not from the top of the list.
                  renderItem: (item, _index, indexInSection) => (
                    <Module
                      ref={referenceOf(keyOfRow(item))}
                      item={item}
                      index={indexInSection}
                      navigator={navigator}
                      canonicalUrl={page.canonicalUrl}
                      parentContext={page}
                      isActiveScreen={isActiveScreen}
                      isCart
                    />
                  ),
                }),
                row("coupon", () => <CouponRow navigator={navigator} onChange={() => loadData(true)} />),
                row(TIP, () => <TipSection ref={tip} navigator={navigator} loads={cart.loads} />),
                row(PAYMENT, () => <PaymentSection cart={cart} choosePayment={choosePayment} />),
                row("summary", () => <SummarySection navigator={navigator} onCTAPress={onCTAPress} />),
                row("delivery", () => <DeliverySection navigator={navigator} />),
                row("gifting", () => <GiftingRow navigator={navigator} />),
                row("strip", () => (isCramped ? <DeliveryStrip navigator={navigator} /> : null)),
              ]}
            />
            <BottomBar {...{ navigator, cart, order, choosePayment, settleTip }}>
              {isCramped ? null : <DeliveryStrip navigator={navigator} />}
            </BottomBar>
          </>
        )}
      </FeedbackView>
      <VIPToast />
    </View>
  );
}

/**
 * The padding leaves some room between the last row and the bottom bar.
 */
const styles = StyleSheet.create({
  screen: { flex: 1, backgroundColor: "$instantScreensBGColor" },
  content: { paddingBottom: 16 },
});
