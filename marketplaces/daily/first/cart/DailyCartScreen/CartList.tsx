/*
 * Builds the scrolling body of the cart as one list of sections, in the order in which they stand
 * on the screen. The store's cart supplies the items, which are grouped by delivery; each group
 * shows up twice, as a card near the top and as a section of cart lines further down, and a press
 * in the card scrolls to the line. An empty cart gets a shorter set of sections. The list reports
 * to the screen whether it is scrolled to the top, and it scrolls back there on a global event.
 */
import { useCallback, useEffect, useRef } from "react";
import { type NativeScrollEvent, type NativeSyntheticEvent, View } from "react-native";
import { BundleItem } from "../../../../../src/cart/BundleItem";
import type { CartItemData } from "../../../../../src/cart/CartData";
import { CartFreebie } from "../../../../../src/cart/CartFreebie";
import { CartFreebies } from "../../../../../src/cart/CartFreebies";
import { CartItem } from "../../../../../src/cart/CartItem";
import { single } from "../../../../../src/cart/CartScreen/lineSections";
import { CouponBooklet } from "../../../../../src/cart/CouponBooklet";
import type { CmsModuleItem } from "../../../../../src/cms/CmsPage";
import { Module } from "../../../../../src/cms/Module";
import { keyOfRow, usePageRows } from "../../../../../src/cms/useRows";
import { useVisibility } from "../../../../../src/cms/useVisibility";
import { I18n } from "../../../../../src/i18n/I18n";
import {
  CompoundFlatList,
  type CompoundFlatListHandle,
  type CompoundSection,
  section,
} from "../../../../../src/kit/CompoundFlatList";
import { Image } from "../../../../../src/kit/Image";
import { PrimaryButton } from "../../../../../src/kit/PrimaryButton";
import { Text } from "../../../../../src/kit/Text";
import { EventEmitter } from "../../../../../src/links/EventEmitter";
import { OrderMessages } from "../../../../../src/orders/OrderMessages";
import { useAppSelector } from "../../../../../src/store/AppHooks";
import { CustomerState } from "../../../../../src/store/states";
import { ThemeManager } from "../../../../../src/theme/ThemeManager";
import { present } from "../../../../../src/utils/present";
import { useSameEntries } from "../../../../../src/utils/useSameEntries";
import { DailyItemsGroupHeader } from "../../../DailyItemsGroupHeader";
import { type DailyCartItemGroup, DailyUtil } from "../../../DailyUtil";
import { DailyExperienceSwitch } from "../../slots/DailyExperienceSwitch";
import { DailySubscriptionCartButton } from "../../subscriptions/DailySubscriptionCartButton";
import { DailyCartRecommendations } from "../DailyCartRecommendations";
import { DailyFreeShippingTracker } from "../DailyFreeShippingTracker";
import { DailyItemsGroup } from "../DailyItemsGroup";
import { DailyMonthlySpendingBanner } from "../DailyMonthlySpendingBanner";
import { DailyShippingData } from "../DailyShippingData";
import { MonthlySpendingTracker } from "../MonthlySpendingTracker";
import { OrderSummary } from "./OrderSummary";
import { styles } from "./styles";
import type { DailyCart } from "./useDailyCart";

interface Props extends DailyCart {
  /**
   * Chooses between the two sets of sections and serves as the list's key as well.
   */
  isFilled: boolean;
  onScrollAtTop: (isAtTop: boolean) => void;
}

/** All that is in the cart, by when it comes, and what belongs to it. */
export function CartList(props: Props) {
  const { navigator, load, isFilled, isActiveScreen, onScrollAtTop } = props;
  // Takes the whole cart, so any change in it renders the list anew.
  const cart = useAppSelector((state) => state.cart);
  const customerStatus = useAppSelector(({ customer }) => customer.status);
  const items = useSameEntries(present(cart.items));
  // Used for both the cards and the sections of lines, so the two cannot disagree about which item
  // belongs to which delivery.
  const groups = DailyUtil.getCartItemGroups(items);
  const modules = usePageRows(cart.cms?.data);
  // The two parts belong together: `handler` goes to the list, which sees what is in view, and
  // `referenceOf` to the freebies and the CMS modules, under the keys of their rows.
  const { handler, referenceOf } = useVisibility();

  // Needed for two movements: back to the top, and from a group's card to one of its lines.
  const list = useRef<CompoundFlatListHandle>(null);
  useEffect(() => {
    const subscription = EventEmitter.onScrollToTop(() => {
      // The event is global and this list may be mounted behind another screen, so it moves only
      // while its own screen is in sight.
      if (navigator.screenIsCurrentlyVisible()) {
        list.current?.flatListRef?.scrollToOffset({ offset: 0, animated: true });
      }
    });
    // Without this, each new navigator or mount would leave one more listener behind.
    return () => subscription.remove();
  }, [navigator]);
  // Pulling the list beyond its top gives a negative offset, which still counts as the top: -12
  // reports true, 3 reports false. A missing offset counts as 0.
  const onScroll = useCallback(
    ({ nativeEvent }: NativeSyntheticEvent<NativeScrollEvent>) =>
      onScrollAtTop((nativeEvent.contentOffset?.y ?? 0) <= 0),
    [onScrollAtTop],
  );

  // Bundles have a component of their own; an item of any other kind is drawn as a plain cart
  // line.
  const renderCartItem = (item: CartItemData) =>
    item.kind === "bundle" ? (
      <BundleItem
        bundle={item}
        navigator={navigator}
        customerStatus={customerStatus}
        showCartButtons
        isClickable
      />
    ) : (
      <CartItem item={item} navigator={navigator} customerStatus={customerStatus} />
    );
  // Without groups the heading is left out too, so it never stands above nothing. Otherwise one
  // heading comes first, then a section for each group with its own header.
  const renderItems = (shown: readonly DailyCartItemGroup[]): CompoundSection[] =>
    shown.length === 0
      ? []
      : [
          single("items", () => (
            <Text allowFontScaling accessibilityRole="header" style={styles.itemsHeader}>
              {I18n.t("daily_cart_items_header")}
            </Text>
          )),
          ...shown.map((group) =>
            section<CartItemData>({
              data: group.items,
              // The prefix keeps this key apart from that of the same group's card: group 2 is
              // "group 2" here and "card 2" there.
              headerKeyExtractor: () => `group ${group.deliverySlotGroupIx}`,
              renderHeader: () => (
                <DailyItemsGroupHeader group={group} navigator={navigator} style={styles.groupHeader} />
              ),
              // `scrollToItemKey` looks for this key, so it has to be the same one that
              // `DailyItemsGroup` hands to `onItemPress`; otherwise a press finds no line.
              keyExtractor: (item) => DailyUtil.getCartItemKey(item) ?? "",
              renderItem: renderCartItem,
            }),
          ),
        ];
  const cmsModules = section<CmsModuleItem>({
    data: modules,
    keyExtractor: keyOfRow,
    // The module gets its place among the modules, not in the whole list, so its index does not
    // shift with the number of cart lines above it. The ref uses the row's own key, as visibility
    // is told by key.
    renderItem: (item, _index, indexInSection) => (
      <Module
        ref={referenceOf(keyOfRow(item))}
        item={item}
        index={indexInSection}
        navigator={navigator}
        canonicalUrl="/cart"
        isActiveScreen={isActiveScreen}
      />
    ),
  });

  // Made once, outside both sets, since the filled and the empty cart both show it.
  const subscriptions = single("subscriptions", () => <DailySubscriptionCartButton navigator={navigator} />);
  // A function, so that its sections are built only when the cart is filled. The trackers are
  // compared with `false` on purpose: while the cart says nothing about them, they are shown.
  // Dismissing a message loads the cart again.
  const filled = () => [
    single("messages", () => (
      <View style={styles.messages}>
        <OrderMessages
          messages={cart.orderMessages}
          navigator={navigator}
          onDismiss={() => load(true, true)}
        />
      </View>
    )),
    single("delivery", () => (cart.shouldRenderTrackers === false ? null : <DailyFreeShippingTracker />)),
    single("spending", () =>
      cart.shouldRenderTrackers === false ? null : <MonthlySpendingTracker {...props} />,
    ),
    single("mode", () => <DailyExperienceSwitch navigator={navigator} style={styles.switch} />),
    section<DailyCartItemGroup>({
      data: groups,
      keyExtractor: ({ deliverySlotGroupIx }) => `card ${deliverySlotGroupIx}`,
      // The card does not know the list; it passes a line's key up, and the list scrolls to that
      // line in the sections further down.
      renderItem: (group) => (
        <DailyItemsGroup
          group={group}
          navigator={navigator}
          onItemPress={(key) => list.current?.scrollToItemKey(key)}
        />
      ),
    }),
    single("shipping", () => <DailyShippingData />),
    ...renderItems(groups),
    subscriptions,
    single("freebies", () => (
      <CartFreebies ref={referenceOf("freebies")} cartFreebies={cart.cartFreebies} navigator={navigator} />
    )),
    single("freebie", () => <CartFreebie cartFreebie={cart.cartFreebie} navigator={navigator} />),
    single("booklet", () => (
      <CouponBooklet isCollapsed={props.isCouponBookletCollapsed} onToggle={props.toggleCouponBooklet} />
    )),
    single("recommendations", () => (
      <DailyCartRecommendations
        data={{ skus: items.map(({ skuConfig }) => skuConfig) }}
        navigator={navigator}
      />
    )),
    single("summary", () => <OrderSummary navigator={navigator} />),
    cmsModules,
  ];
  // The CMS modules stay, so an emptied cart still has something to lead on from.
  const empty = () => [
    single("empty", () =>
      renderEmptyView(customerStatus === CustomerState.SIGNED_OUT ? props.signIn : undefined),
    ),
    subscriptions,
    single("reward", () => <DailyMonthlySpendingBanner {...props} />),
    cmsModules,
  ];
  // When the cart fills or empties, the changed key mounts a new list. It starts at the top and
  // keeps neither the offset nor the row state of the other set.
  return (
    <CompoundFlatList
      key={String(isFilled)}
      ref={list}
      offsetHeader="none"
      isKeyboardAware
      keyboardShouldPersistTaps="handled"
      // Lines keep what is under way about them.
      disableVirtualization
      onScroll={onScroll}
      viewabilityConfigCallbackPairs={handler.viewabilityConfigCallbackPairs}
      contentContainerStyle={styles.content}
      compoundData={isFilled ? filled() : empty()}
    />
  );
}

/** Guests have a cart of their own. Whom the server has forgotten finds theirs by signing in. */
const renderEmptyView = (signIn?: () => void) => (
  <View style={styles.empty}>
    <Image source={ThemeManager.images.emptyCart()} style={styles.emptyImage} />
    <Text allowFontScaling accessibilityRole="header" style={styles.emptyTitle}>
      {I18n.t("empty_cart_header")}
    </Text>
    <Text allowFontScaling style={styles.emptyText}>
      {I18n.t("empty_cart_message")}
    </Text>
    <PrimaryButton title={I18n.t("sign_in")} onPress={signIn} style={styles.signIn} />
  </View>
);
