/*
 * Renders the confirmation panel and decides when its owner is told to close it. There are two
 * ways out: the customer leaves, and `usePanelMotion` calls `onClose` after the slide, or the page
 * disappears and `onClose` is called at once. A press on the plan tag suspends the second way for
 * one disappearance. The rest is handed to `PlanTag` and `GoesWithIt`, which pick what they need
 * from the same props.
 */
import { useEffect, useEffectEvent, useRef } from "react";
import { Animated, Pressable, ScrollView, View } from "react-native";
import { I18n } from "../../i18n/I18n";
import { Button } from "../../kit/Button";
import { Image } from "../../kit/Image";
import type { ParentContext } from "../../kit/ProductBox/ParentContext";
import { Text } from "../../kit/Text";
import { EventEmitter } from "../../links/EventEmitter";
import { Marketplace } from "../../marketplace/Marketplace";
import type { ScreenNavigator } from "../../navigation/ScreenNavigator";
import type { FbtOfferData, ProductData, SelectedAttachments } from "../../product/ProductDetailData";
import { ThemeManager } from "../../theme/ThemeManager";
import { CartTotal } from "./CartTotal";
import { GoesWithIt } from "./GoesWithIt";
import { PlanTag } from "./PlanTag";
import { styles } from "./styles";
import { usePanelMotion } from "./usePanelMotion";

/**
 * `GoesWithIt` and `PlanTag` pick their props from this type, and the props of `QuickCartScreen`
 * are made from it too, so a renamed or removed field affects all of them.
 */
export interface QuickCartProps {
  title?: string;
  skuConfig?: string;
  offerCode?: string;
  /** How many were added. */
  quantity: number;
  navigator: ScreenNavigator;
  /**
   * The panel does not remove itself. The owner has to stop rendering it when this is called.
   */
  onClose: () => void;
  recommendationToken?: string;
  product?: ProductData;
  /** Plans that the customer added from here. */
  onApplyAttachments?: (selected: SelectedAttachments) => void;
  fbtOffers?: readonly FbtOfferData[];
  parentContext?: ParentContext;
  storeCode?: string;
  trackingParams?: { eventLocation?: string };
}

/** Confirms over its page that a product is in the cart, and shows what goes with it. */
export function QuickCart(props: QuickCartProps) {
  const { title, navigator, onClose } = props;
  // `onClose` is passed on as what happens after the slide, so `leave` must be used for the
  // customer's own ways out. Calling `onClose` directly would skip the motion.
  const { offset, onLayout, leave } = usePanelMotion(onClose);

  // A ref and not state, since nothing drawn depends on it and the listener must see a change at
  // once.
  const closesWithPage = useRef(true);
  // As an effect event this sees the latest `onClose`, so the subscription below depends on the
  // navigator alone and is not renewed when the owner passes a new function.
  const closeWithPage = useEffectEvent(() => {
    if (closesWithPage.current) onClose();
    // Set back after each disappearance, whether it closed the panel or not. Without this, one
    // press on the plan tag would keep the panel open through all later disappearances.
    closesWithPage.current = true;
  });
  // The cleanup removes the listener when the panel goes or gets another navigator; otherwise a
  // panel that is gone could still call `onClose`.
  useEffect(() => {
    const subscription = navigator.onDisappear(() => closeWithPage());
    return () => subscription.remove();
  }, [navigator]);

  // This only follows the link and does not call `onClose`. The panel goes through the listener
  // above, once the page disappears.
  const showCart = () => EventEmitter.handleDeepLink({ link: "/cart", payload: "inAppDeepLink" });
  return (
    <View style={styles.layer}>
      <Animated.View onLayout={onLayout} style={[styles.panel, { transform: [{ translateY: offset }] }]}>
        <ScrollView
          bounces={false}
          showsVerticalScrollIndicator={false}
          contentContainerStyle={styles.content}
        >
          <View style={styles.white}>
            <View style={styles.info} aria-live="polite">
              <Image source={ThemeManager.icons.tick()} style={styles.tick} />
              <View style={styles.grow}>
                <Text style={styles.title} numberOfLines={1}>
                  {title}
                </Text>
                <Text>{I18n.t("added_to_cart")}</Text>
              </View>
              <View style={styles.total}>
                <Text>{I18n.t("cart_total")}</Text>
                <CartTotal style={styles.price} />
              </View>
            </View>
            <View style={styles.buttons}>
              <Button
                title={I18n.t("quick_cart_continue_shopping")}
                onPress={leave}
                style={[styles.button, styles.outlined]}
                textStyle={styles.outlinedText}
              />
              <Button
                title={I18n.t(Marketplace.isDaily() ? "daily_show_cart" : "checkout")}
                onPress={showCart}
                style={[styles.button, styles.filled]}
                textStyle={styles.filledText}
              />
            </View>
            <PlanTag
              {...props}
              onAddPlanPress={() => {
                // The plans open over the page, which is then gone for a while.
                closesWithPage.current = false;
              }}
            />
            <GoesWithIt {...props} />
          </View>
          {/* The button says it. */}
          <Pressable aria-hidden tabIndex={-1} onPress={leave} style={styles.rest} />
        </ScrollView>
      </Animated.View>
    </View>
  );
}
