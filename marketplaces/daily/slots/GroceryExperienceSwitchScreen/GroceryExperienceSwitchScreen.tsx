/*
 * Shows a sheet with a CMS page about the mode that the cart doesn't have, and a button that
 * changes to it. useModeChange decides the direction and carries out the change; it gets the props
 * and a way to close the sheet. The cart, its loading state and the progress of the change come
 * from the store, and two effects load the cart where needed and count the view.
 */
import { useEffect, useRef } from "react";
import { View } from "react-native";
import { GroceryAnalytics } from "../../../../src/analytics/GroceryAnalytics";
import { I18n } from "../../../../src/i18n/I18n";
import { FeedbackView } from "../../../../src/kit/FeedbackView";
import { Overlay, type OverlayHandle } from "../../../../src/kit/Overlay";
import type { ScreenProps } from "../../../../src/navigation/screens";
import { useAppDispatch, useAppSelector } from "../../../../src/store/AppHooks";
import { ScreenState } from "../../../../src/store/states";
import { StyleSheet } from "../../../../src/theme/StyleSheet";
import { GroceryCartActions } from "../../GroceryCartActions";
import type { GroceryCartData, GroceryDeliverySlot } from "../../GroceryCartData";
import { GroceryCmsContent } from "../../GroceryCmsContent";
import { GroceryButton, ScreenFooter } from "../../ScreenFooter";
import type { GroceryTrackSource } from "../GroceryExperienceSwitch";
import { useModeChange } from "./useModeChange";

/**
 * The fields match the passProps of openModeSheet, where onChange arrives as onConfirm and a null
 * gmmSlot has become undefined.
 */
export interface GroceryExperienceSwitchScreenProps extends ScreenProps {
  gmmSlot?: GroceryDeliverySlot;
  manualCheckoutSlot?: GroceryDeliverySlot;
  trackSource?: GroceryTrackSource;
  onConfirm?: (checkoutMode: string, cart?: GroceryCartData) => void;
}

/** What it means that the shop orders by itself, and the way to turn that on or off. */
export function GroceryExperienceSwitchScreen(props: GroceryExperienceSwitchScreenProps) {
  const { navigator, trackSource } = props;
  const sheet = useRef<OverlayHandle>(null);
  // Looks into the ref at the time of the call, so it does nothing while no overlay is mounted.
  const close = () => sheet.current?.close();
  const { isTurningOn, change } = useModeChange(props, close);
  const state = useAppSelector(({ groceryCart }) => groceryCart.screenState);
  // Kept apart from screenState, so a change in progress shows on the button and leaves the page
  // standing.
  const isChanging = useAppSelector(({ groceryCart }) => groceryCart.experienceSwitchLoading);
  const slotCode = useAppSelector(({ groceryCart }) => groceryCart.cartData.deliverySlot?.code);

  const dispatch = useAppDispatch();
  // The cart is asked for in the DEFAULT state alone; in another state, opening the sheet fetches
  // nothing.
  const isUnknown = state === ScreenState.DEFAULT;
  useEffect(() => {
    if (isUnknown) dispatch(GroceryCartActions.getCartData());
  }, [dispatch, isUnknown]);

  // Turns true when a cart with a slot arrives, and that makes the effect count the view. A later
  // move from one slot to another leaves it true and sends nothing; a cart without a slot isn't
  // counted.
  const hasSlot = slotCode !== undefined;
  // biome-ignore lint/correctness/useExhaustiveDependencies: another time is no other view
  useEffect(() => {
    if (hasSlot) GroceryAnalytics.trackGmmInfoView(slotCode, trackSource);
  }, [hasSlot]);

  return (
    <Overlay
      ref={sheet}
      navigator={navigator}
      hideCloseButton
      scrollsItself
      accessibilityLabel={I18n.t("grocery_good_morning_mode")}
    >
      {() => (
        <View style={styles.content}>
          <FeedbackView state={state} offsetHeader="none">
            {() => (
              <>
                <GroceryCmsContent
                  url={`/page/autocheckout-${isTurningOn ? "activate" : "deactivate"}`}
                  navigator={navigator}
                  hideErrorFeedback={false}
                  onClose={close}
                />
                <ScreenFooter style={styles.footer}>
                  <GroceryButton
                    title={I18n.t(
                      isTurningOn ? "grocery_enable_good_morning_mode" : "grocery_disable_good_morning_mode",
                    )}
                    isLoading={isChanging}
                    onPress={change}
                  />
                </ScreenFooter>
              </>
            )}
          </FeedbackView>
        </View>
      )}
    </Overlay>
  );
}

/**
 * The footer lies over the bottom edge of the content, and start and end stretch it across in both
 * reading directions. The height is an expression for the theme's StyleSheet: on a screen 800 high
 * it comes to 720.
 */
const styles = StyleSheet.create({
  content: { flexShrink: 1, height: "0.9 * $screenHeight" },
  footer: { position: "absolute", bottom: 0, start: 0, end: 0 },
});
