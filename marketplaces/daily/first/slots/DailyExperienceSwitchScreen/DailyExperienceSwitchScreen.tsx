/*
 * Asks the customer to confirm a change between automatic and manual checkout, with wording for
 * the direction of the change. The direction is settled when the sheet opens and decides both the
 * texts and the mode that is sent. The button dispatches the change and shows the loading state
 * kept in the cart's store. When the action calls back, the opener is told first and then the
 * sheet closes.
 */
import { useRef, useState } from "react";
import { View } from "react-native";
import { CartActions } from "../../../../../src/cart/CartActions";
import { I18n } from "../../../../../src/i18n/I18n";
import { Image } from "../../../../../src/kit/Image";
import { Overlay, type OverlayHandle } from "../../../../../src/kit/Overlay";
import { PrimaryButton } from "../../../../../src/kit/PrimaryButton";
import { Text } from "../../../../../src/kit/Text";
import type { ScreenProps } from "../../../../../src/navigation/screens";
import { useAppDispatch, useAppSelector } from "../../../../../src/store/AppHooks";
import { appStore } from "../../../../../src/store/appStore";
import { DailyExperiences } from "../../../../../src/store/DailyExperiences";
import { StyleSheet } from "../../../../../src/theme/StyleSheet";
import { ThemeManager } from "../../../../../src/theme/ThemeManager";
import { isAutoCheckout } from "../../../isAutoCheckout";

export interface DailyExperienceSwitchScreenProps extends ScreenProps {
  /** The cart has the other mode, or asks about it. */
  onConfirm?: () => void;
}

/** What it means that the shop orders by itself, and the way to turn that on or off. */
export function DailyExperienceSwitchScreen({ navigator, onConfirm }: DailyExperienceSwitchScreenProps) {
  const dispatch = useAppDispatch();
  const sheet = useRef<OverlayHandle>(null);
  // Read from the store and not kept here, so the button follows the request itself.
  const isChanging = useAppSelector(({ cart }) => cart.isDailyExperienceSwitchLoading);
  // What the customer reads and agrees to stays the same, whatever becomes of the cart beneath.
  const [isTurningOn] = useState(() => !isAutoCheckout(appStore.getState()?.cart.dailyExperience));

  // The opener hears of it before this sheet goes; the slots screen uses that to close itself as
  // well.
  const close = () => {
    onConfirm?.();
    sheet.current?.close();
  };
  // Handing close to the action, instead of calling it after the dispatch, keeps the sheet up
  // until the action calls back.
  const change = () =>
    dispatch(
      CartActions.setDailyCheckoutExperience(
        isTurningOn ? DailyExperiences.AUTO_CHECKOUT : DailyExperiences.MANUAL_CHECKOUT,
        close,
      ),
    );
  const { dailyAutoCheckoutBasket, dailyAutoCheckoutMorning } = ThemeManager.images;
  const way = isTurningOn ? "on" : "off";
  // The key is put together at run time: "title" while turning on gives daily_switch_on_title. A
  // search for the full key won't find this use, so a new part needs a text for both on and off.
  const text = (part: string) => I18n.t(`daily_switch_${way}_${part}`);
  return (
    <Overlay
      ref={sheet}
      navigator={navigator}
      accessibilityLabel={text("title")}
      contentContainerStyle={styles.sheet}
    >
      {() => (
        <>
          <Text allowFontScaling accessibilityRole="header" style={styles.title}>
            {text("title")}
          </Text>
          <Text allowFontScaling style={styles.message}>
            {text("message")}
          </Text>
          <View style={styles.images}>
            <View style={[styles.place, styles.band]}>
              <Image source={dailyAutoCheckoutMorning()} style={styles.image} />
            </View>
            <View style={styles.place}>
              <Image source={dailyAutoCheckoutBasket()} style={styles.image} />
            </View>
          </View>
          <PrimaryButton
            title={text("confirm")}
            isLoading={isChanging}
            onPress={change}
            textStyle={styles.confirm}
          />
        </>
      )}
    </Overlay>
  );
}

const styles = StyleSheet.create({
  sheet: {
    flex: 1,
    gap: 12,
    paddingTop: 25,
    paddingHorizontal: "$edgeSpacing",
    // A safe area of 0 falls back to 25, so the button doesn't touch the edge on devices without
    // an inset; an inset of 34 is used as it is.
    paddingBottom: () => ThemeManager.metrics.safeAreaBottomSpacing() || 25,
  },
  title: { fontSize: 16, fontWeight: "bold", textAlign: "center" },
  message: { fontSize: 14, lineHeight: 20, textAlign: "center" },
  images: {
    flex: 1,
    marginVertical: 8,
    borderRadius: 12,
    overflow: "hidden",
    backgroundColor: "$lightGreenColor",
  },
  place: { flex: 1, alignItems: "center", justifyContent: "center" },
  band: { backgroundColor: "#F5C842" },
  image: { width: 132, height: 132 },
  confirm: { fontSize: 14, fontWeight: "bold" },
});
