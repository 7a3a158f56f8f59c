/*
 * Shows the confirmation as a sheet in an overlay of its own, above the page that the customer is
 * on. Whatever opens from it goes through `leaveFor`, so the sheet leaves first and the parent's
 * navigator then opens the new page. After the choice of a plan, `comeBack` waits for the page and
 * shows a fresh sheet with the same inputs, which then reads the plan from the cart. The snack bar
 * is rendered after the overlay, so its messages lie over the sheet.
 */
import { useState } from "react";
import { ScrollView, View } from "react-native";
import { platform } from "../../../platform";
import { SafeArea } from "../../device/SafeArea";
import { I18n } from "../../i18n/I18n";
import { Overlay, useSheet } from "../../kit/Overlay";
import { PrimaryButton } from "../../kit/PrimaryButton";
import { SnackBarAnimated } from "../../kit/SnackBarAnimated";
import { Text } from "../../kit/Text";
import { EventEmitter } from "../../links/EventEmitter";
import type { ScreenNavigator } from "../../navigation/ScreenNavigator";
import type { ScreenProps } from "../../navigation/screens";
import { StyleSheet } from "../../theme/StyleSheet";
import { ThemeManager } from "../../theme/ThemeManager";
import type { QuickCartProps } from "../QuickCart";
import { CartTotal } from "../QuickCart/CartTotal";
import { GoesWithIt } from "../QuickCart/GoesWithIt";
import { PlanTag } from "../QuickCart/PlanTag";

/**
 * The two omitted props have other sources here: the navigator is the screen's own, and closing is
 * the business of `useSheet`.
 */
export interface QuickCartScreenProps extends ScreenProps, Omit<QuickCartProps, "navigator" | "onClose"> {
  /** That of the page under the sheet. */
  parentNavigator: ScreenNavigator;
}

/** Confirms from the bottom of the screen that a product is in the cart, and shows what goes with it. */
export function QuickCartScreen(inputs: QuickCartScreenProps) {
  // The navigator and `componentId` belong to this one showing of the sheet, so they are taken
  // out. What remains in `props` can be handed unchanged to the next sheet by `comeBack`.
  const { navigator, parentNavigator, componentId: _own, ...props } = inputs;
  const { sheet, close, leaveFor } = useSheet();
  // Pages open under the sheet, so it makes way for them.
  const [pages] = useState<ScreenNavigator>(() => ({
    ...parentNavigator,
    // The two methods that open something are replaced, and the others stay as they were spread
    // from the parent. The parent's own promise is dropped, so awaiting this does not tell when
    // the page has opened. The object is built once, which gives the children the same navigator
    // on every render.
    push: async (request) => leaveFor(() => void parentNavigator.push(request)),
    showModal: async (request) => leaveFor(() => void parentNavigator.showModal(request)),
  }));
  /** The sheet comes back once the page has, to show which plan there is now. */
  const comeBack = () => {
    // The order matters: first the page has to disappear under the plans, and only its next
    // appearance means that the customer is back. Both listeners sit on the parent's navigator and
    // are not tied to an effect, because this sheet is already gone when they are needed. Each
    // removes itself when it fires, so one press brings back one sheet.
    const leaving = parentNavigator.onDisappear(() => {
      leaving.remove();
      const returning = parentNavigator.onAppear(() => {
        returning.remove();
        // The parent's navigator is passed on as it came, not `pages`, which is bound to the
        // `leaveFor` of the sheet that has left. The new sheet wraps it again for itself.
        void parentNavigator.showOverlay({
          screen: "zarn.QuickCartScreen",
          passProps: { ...props, parentNavigator },
        });
      });
    });
  };
  // The link is followed only from within `leaveFor`, so the cart does not open under the sheet.
  const checkOut = () =>
    leaveFor(() => EventEmitter.handleDeepLink({ link: "/cart", payload: "inAppDeepLink" }));
  // Two navigators are in use below. The overlay gets the screen's own, which belongs to the
  // sheet, while the plans and suggestions get `pages`, so that what they open makes the sheet
  // leave first.
  return (
    <>
      <Overlay
        scrollsItself
        {...sheet}
        navigator={navigator}
        accessibilityLabel={I18n.t("added_to_cart")}
        contentContainerStyle={styles.sheet}
      >
        {() => (
          <ScrollView showsVerticalScrollIndicator={false}>
            <View style={styles.head}>
              <View style={styles.row}>
                <platform.views.VectorAnimation
                  source={ThemeManager.icons.productDetailsTickAnimation()}
                  autoPlay
                  loop={false}
                  style={styles.tick}
                />
                <View style={styles.texts}>
                  <Text style={styles.title} numberOfLines={2}>
                    {props.title}
                  </Text>
                  <Text style={styles.added}>{I18n.t("added_to_cart")}</Text>
                </View>
              </View>
              <View style={styles.total}>
                <Text style={styles.totalText}>{I18n.t("cart_total")}</Text>
                <CartTotal style={styles.price} />
              </View>
              <PrimaryButton
                title={I18n.t("checkout").toUpperCase()}
                onPress={checkOut}
                style={styles.button}
              />
              <PrimaryButton
                title={I18n.t("quick_cart_continue_shopping")}
                isOutlined
                onPress={close}
                style={[styles.button, styles.continue]}
              />
            </View>
            <PlanTag {...props} navigator={pages} onAddPlanPress={comeBack} />
            <GoesWithIt {...props} navigator={pages} blockStyle={styles.block} />
          </ScrollView>
        )}
      </Overlay>
      <SnackBarAnimated />
    </>
  );
}

const styles = StyleSheet.create({
  sheet: {
    maxHeight: "0.95 * $screenHeight",
    paddingTop: 16,
    // As a function this asks about the device when the style is needed, not when the module
    // loads. Screens without a safe area get a plain 10.
    paddingBottom: () => (SafeArea.isRequired() ? "$safeAreaBottomSpacing" : 10),
    borderTopStartRadius: 16,
    borderTopEndRadius: 16,
    ...ThemeManager.styles.shadow(0.14),
  },
  head: { paddingHorizontal: "$edgeSpacing" },
  row: { flexDirection: "row", alignItems: "center", gap: 12 },
  tick: { width: 48, height: 48 },
  texts: { flex: 1 },
  title: { fontSize: 16, fontWeight: "bold" },
  added: { fontSize: 16, fontWeight: "bold", color: "$zarnSystemGreen" },
  total: {
    marginTop: 12,
    flexDirection: "row",
    justifyContent: "space-between",
    padding: 12,
    borderRadius: 8,
    backgroundColor: "$zarnGrey4",
  },
  totalText: { fontSize: 16 },
  price: { fontSize: 16, fontWeight: "bold" },
  button: { minHeight: 48, marginTop: 16, borderRadius: 8 },
  checkoutText: { textTransform: "uppercase" },
  continue: { marginTop: 10, marginBottom: 16 },
  block: { paddingTop: 16, paddingBottom: 0 },
});
