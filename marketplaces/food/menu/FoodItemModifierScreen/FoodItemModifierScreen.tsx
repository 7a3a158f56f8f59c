/*
 * Lets the customer put a dish together and sends it to the basket, as a new line or in place of
 * an old one. Selection, quantity and message live in state here; the groups on show, the highest
 * quantity and the total are derived from them and the props on each render. The button first
 * looks for a group that lacks a choice and scrolls to it. Otherwise the line goes out through
 * changeBasket, and only a session in return is tracked and closes the modal. Scrolling drives the
 * header and the two copies of the picture.
 */
import { useEffect, useRef, useState } from "react";
import { Animated, type NativeScrollEvent, type NativeSyntheticEvent, View } from "react-native";
import { AnalyticsZAT } from "../../../../src/analytics/AnalyticsZAT";
import config from "../../../../src/api/altConfig";
import { shareAddress } from "../../../../src/device/shareAddress";
import { I18n } from "../../../../src/i18n/I18n";
import { Image } from "../../../../src/kit/Image";
import { KeyboardAwareView } from "../../../../src/kit/KeyboardAwareView";
import { PriceDiscounted } from "../../../../src/kit/Price";
import {
  ScreenWithDrawBehindHeader,
  type ScreenWithDrawBehindHeaderHandle,
} from "../../../../src/kit/ScreenWithDrawBehindHeader";
import { ScrollView, type ScrollViewHandle } from "../../../../src/kit/ScrollView";
import { Text } from "../../../../src/kit/Text";
import { Touchable } from "../../../../src/kit/Touchable";
import type { ScreenProps } from "../../../../src/navigation/screens";
import { StyleSheet } from "../../../../src/theme/StyleSheet";
import { ThemeManager } from "../../../../src/theme/ThemeManager";
import { isSameData } from "../../../../src/utils/isSameData";
import { present } from "../../../../src/utils/present";
import { type BasketOrigin, createBasket } from "../../createBasket";
import type { FoodAnswer } from "../../FoodApi";
import type { FoodCheckoutSessionData, FoodSessionItem } from "../../FoodCheckoutSessionData";
import { FoodMenuItemUrlPrefix, FoodOutletUrlPrefix } from "../../FoodConstants";
import { FoodCheckoutService } from "../../FoodServices";
import { FoodAnalytics } from "../../FoodUtils";
import { getItemQuantity } from "../getItemQuantity";
import { getUnitPrice } from "../itemPrice";
import { type BasketOwner, useBasketChange } from "../useBasketChange";
import { AddFooter, ClosedFooter } from "./AddFooter";
import { CakeMessage } from "./CakeMessage";
import { ItemPicture } from "./ItemPicture";
import { ModifierGroup } from "./ModifierGroup";
import {
  type Configurable,
  findMissingModifier,
  getShownModifiers,
  selectOption,
  startSelection,
} from "./modifierSelection";

export interface FoodItemModifierScreenProps extends ScreenProps, Configurable, BasketOwner, BasketOrigin {
  /** The line of the basket that is changed; none for a new one. */
  sessionItem?: FoodSessionItem;
  /** Lines of the basket, of which those of this dish count. */
  sessionItems?: readonly FoodSessionItem[];
  /** Takes the place of adding to the basket. */
  onAddToCart?: (
    line: Parameters<typeof FoodCheckoutService.addItemToCheckoutSession>[0],
  ) => Promise<{ data: FoodAnswer<FoodCheckoutSessionData> }>;
}

/** A dish as the customer wants it: options, options of options, a message for the cake, and how many. */
export function FoodItemModifierScreen(props: FoodItemModifierScreenProps) {
  const { navigator, item, menuItemsMap, menuModifiersMap, restaurant, sessionItem, sessionItems } = props;
  const { onAddToCart } = props;
  const { itemCode, name = "", itemDesc, image, price = 0, discountPrice } = item;
  const { outletCode = "" } = restaurant;
  const dish = { item, menuItemsMap, menuModifiersMap };
  // Runs on mounting only. A line that is being changed hands over its modifiers, or an empty
  // object if it has none, while a new dish hands over undefined; that is how startSelection can
  // tell the two apart.
  const [selection, setSelection] = useState(() =>
    startSelection(dish, sessionItem && (sessionItem.modifiers ?? {})),
  );
  const [quantity, setQuantity] = useState(sessionItem?.qty ?? 1);
  const [notes, setNotes] = useState(sessionItem?.notes);
  // Codes of the groups that have been unfolded. A group that appears under two paths has one
  // code, so it unfolds in both places.
  const [expanded, setExpanded] = useState<readonly string[]>([]);
  const { isChanging, changeBasket } = useBasketChange(props);

  // Counts a view of the page, once per dish, outlet and delivery type, and not again when an
  // option or the quantity changes.
  useEffect(() => {
    FoodAnalytics.trackPageItem({ itemCode, outletCode });
    AnalyticsZAT.trackPage("item", {
      plx: "",
      oc: outletCode,
      ic: itemCode,
      del_type: FoodAnalytics.mapDeliveryType(restaurant.deliveryType),
    });
  }, [itemCode, outletCode, restaurant.deliveryType]);

  const header = useRef<ScreenWithDrawBehindHeaderHandle>(null);
  const body = useRef<ScrollViewHandle>(null);
  const content = useRef<View>(null);
  const groups = useRef<(View | null)[]>([]);
  // 0 until the picture has been laid out, and it stays 0 for a dish without one; the header is
  // then fixed anyway.
  const [pictureHeight, setPictureHeight] = useState(0);
  const offset = useRef(new Animated.Value(0)).current;
  // One event serves both the header and the pictures. Setting the animated value causes no
  // render, which matters at the rate at which scroll events arrive.
  const onScroll = (event: NativeSyntheticEvent<NativeScrollEvent>) => {
    header.current?.onScreenScroll(event);
    offset.setValue(event.nativeEvent.contentOffset.y);
  };

  // An option can bring groups of its own, so the list depends on the selection. Positions in it
  // are also the positions in groups, which is what lets a missing choice be scrolled to.
  const shown = getShownModifiers(dish, selection);
  // The line being changed is left out, because its quantity will be replaced and not added to.
  const otherLines = present(sessionItems).filter(({ itemHash }) => itemHash !== sessionItem?.itemHash);
  // With a limit of 5 and 3 in other lines, 2 are left. A quantity above this is not lowered by
  // itself; the button is disabled until the customer lowers it.
  const quantityMax = (item.maxQty ?? Number.POSITIVE_INFINITY) - getItemQuantity(otherLines, itemCode);

  const scrollToGroup = (index: number) => {
    if (!content.current) return;
    // Measured against the content inside the scroll view, so y is a scroll position whatever has
    // been scrolled so far. The status bar and 30 more are taken off to leave room above the
    // group: at y 600 with a status bar of 40 it scrolls to 530.
    groups.current[index]?.measureLayout(content.current, (_x, y) =>
      body.current?.scrollViewRef?.scrollTo({ y: y - ThemeManager.metrics.statusBarHeight() - 30 }),
    );
  };
  const addToBasket = async () => {
    const missing = findMissingModifier(shown, selection);
    // An index into shown, negative when nothing is missing. The first group has index 0, so a
    // check for truthiness would let it pass.
    if (missing >= 0) return scrollToGroup(missing);
    // Put together once, before the request, so that what is sent and what is compared afterwards
    // are the same choice.
    const line = { itemCode, modifiers: selection, qty: quantity, notes };
    // The first function gets the code as an argument, because after an expiry the one in the
    // props no longer holds. The second decides from a basket whether the dish has arrived: the
    // total must be right and one line must have the same options and message. With 1 in another
    // line and 2 wanted, the total must be 3. The total alone would not do, as another choice of
    // the same dish could make it up.
    const session = await changeBasket(
      (sessionCode) => {
        // Who adds by other means has a basket, and only there the dish is wanted.
        if (!sessionCode && !onAddToCart) return createBasket(props, { items: [line] });
        // For a new dish itemHash is undefined; with a hash the line it names is replaced.
        const add = onAddToCart ?? FoodCheckoutService.addItemToCheckoutSession;
        return add({ sessionCode, ...line, itemHash: sessionItem?.itemHash });
      },
      ({ items }) =>
        getItemQuantity(present(items), itemCode) === getItemQuantity(otherLines, itemCode) + quantity &&
        present(items).some(
          (made) =>
            made.itemCode === itemCode &&
            isSameData(made.modifiers ?? {}, selection) &&
            String(made.notes ?? "") === String(notes ?? "").trim(),
        ),
    );
    // The screen stays open with all choices kept, so that the customer can press again.
    if (!session) return;
    // From 2 to 3 is one added, from 3 to 1 two taken off, and a new dish counts in full. Changed
    // options at the same quantity give 0 and are not tracked.
    const change = quantity - (sessionItem?.qty ?? 0);
    if (change !== 0) {
      const hasModifiers = Object.keys(selection).length > 0;
      FoodAnalytics.trackCart(
        { itemCode, qty: Math.abs(change), isAdded: change > 0, hasModifiers },
        session,
      );
    }
    void navigator.dismissModal();
  };
  // The address names the outlet, in the language selected now, and then the dish. The selection
  // is not part of it, so whoever opens it gets the dish without these choices.
  const share = () => {
    const outlet = `${config.productionFoodBaseUrl}/${I18n.selectedLocale()}${FoodOutletUrlPrefix}${outletCode}`;
    shareAddress(`${outlet}${FoodMenuItemUrlPrefix}${itemCode}`, name);
  };

  // The picture is drawn twice. At rest and when scrolled up, the copy inside the scroll view is
  // seen and moves with the content. When pulled down, that copy fades within one point and the
  // one behind shows, growing from 1 at offset 0 to 1.5 at -400 and 2 at -800. In the footer,
  // isOos blocks new dishes only; a line already in the basket can still be changed.
  return (
    <ScreenWithDrawBehindHeader
      ref={header}
      navigator={navigator}
      headerTitle={name}
      headerChangeAfter={pictureHeight}
      isFixedHeader={!image}
      isModal
      renderHeaderRightView={() => (
        <Touchable accessibilityLabel={I18n.t("share")} onPress={share} style={styles.share}>
          <Image source={ThemeManager.icons.foodShareRestaurant()} style={styles.shareIcon} />
        </Touchable>
      )}
    >
      <KeyboardAwareView style={styles.screen}>
        {image ? (
          <Animated.View
            aria-hidden
            style={[
              styles.behind,
              {
                opacity: offset.interpolate({
                  inputRange: [0, 1],
                  outputRange: [1, 0],
                  extrapolate: "clamp",
                }),
                transform: [
                  {
                    scale: offset.interpolate({
                      inputRange: [-800, 0],
                      outputRange: [2, 1],
                      extrapolateRight: "clamp",
                    }),
                  },
                ],
              },
            ]}
          >
            <ItemPicture imageKey={image} />
          </Animated.View>
        ) : null}
        <ScrollView
          ref={body}
          withContentTopOffset={false}
          isKeyboardAware
          keyboardShouldPersistTaps="handled"
          scrollEventThrottle={16}
          onScroll={onScroll}
          style={styles.body}
        >
          <View ref={content}>
            {image ? (
              <Animated.View
                onLayout={({ nativeEvent }) => setPictureHeight(nativeEvent.layout.height)}
                style={{
                  opacity: offset.interpolate({
                    inputRange: [-1, 0],
                    outputRange: [0, 1],
                    extrapolate: "clamp",
                  }),
                }}
              >
                <ItemPicture imageKey={image} />
              </Animated.View>
            ) : null}
            <View style={styles.details}>
              <View style={styles.head}>
                <Text accessibilityRole="header" style={styles.name}>
                  {name}
                </Text>
                {itemDesc ? <Text style={styles.description}>{itemDesc}</Text> : null}
                <PriceDiscounted price={price} salePrice={discountPrice} isCompact style={styles.price} />
              </View>
              {item.isCakeNote ? <CakeMessage value={notes ?? ""} onChange={setNotes} /> : null}
              {shown.map((one, index) => {
                const { path, modifier } = one;
                // The path is the key because one group can stand under several options, where its
                // code would not be unique. Selecting passes a function to setSelection, so that
                // two quick taps build on each other and the second does not undo the first.
                return (
                  <ModifierGroup
                    key={path}
                    ref={(view) => {
                      // React passes null when a group disappears, which empties its place;
                      // scrollToGroup then skips it.
                      groups.current[index] = view;
                    }}
                    dish={dish}
                    shown={one}
                    selection={selection}
                    isExpanded={expanded.includes(modifier.modifierCode)}
                    onExpand={() => setExpanded([...expanded, modifier.modifierCode])}
                    onSelect={(option, count) =>
                      setSelection((chosen) => selectOption(dish, chosen, one, option, count))
                    }
                  />
                );
              })}
            </View>
          </View>
        </ScrollView>
        {restaurant.isAcceptingOrders === false ? (
          <ClosedFooter message={restaurant.closeMsg} />
        ) : (
          <AddFooter
            title={I18n.t(sessionItem ? "food_customize_session_item_button" : "food_modifier_add")}
            total={getUnitPrice(item, selection, menuModifiersMap) * quantity}
            quantity={quantity}
            quantityMax={quantityMax}
            onSelectQuantity={setQuantity}
            isAdding={isChanging}
            disabled={quantity > quantityMax || (Boolean(item.isOos) && !sessionItem)}
            onAdd={addToBasket}
          />
        )}
      </KeyboardAwareView>
    </ScreenWithDrawBehindHeader>
  );
}

/**
 * The body is transparent so that the picture behind it can be seen when the content is pulled
 * down. The details have a white background of their own, which covers that picture.
 */
const styles = StyleSheet.create({
  screen: { flex: 1 },
  behind: { position: "absolute", top: 0, start: 0, end: 0 },
  body: { backgroundColor: "transparent" },
  head: { padding: "$edgeSpacing", paddingVertical: 20 },
  name: { fontSize: 24, lineHeight: 30, fontWeight: "bold", color: "$foodChineseBlack" },
  description: { marginTop: 6, fontSize: "$appFontCallout", lineHeight: 21, color: "$foodSlateGray" },
  price: { marginTop: 10 },
  details: { backgroundColor: "$whiteColor" },
  share: {
    width: 34,
    height: 34,
    alignItems: "center",
    justifyContent: "center",
    borderRadius: 17,
    backgroundColor: "$whiteColor",
  },
  shareIcon: { width: 20, height: 20 },
});
