/*
 * A sheet with up to two boxes, opening hours and a phone number, above a button that closes it.
 * Each box appears only when its value is there, so with neither the title and the button remain.
 * Pressing the phone box records the call and then hands the number to the device's dialler.
 */
import { I18nManager, View } from "react-native";
import { AnalyticsZAT } from "../../analytics/AnalyticsZAT";
import { I18n } from "../../i18n/I18n";
import { Image } from "../../kit/Image";
import { Overlay, useSheet } from "../../kit/Overlay";
import { PrimaryButton } from "../../kit/PrimaryButton";
import { Text } from "../../kit/Text";
import { Touchable } from "../../kit/Touchable";
import { openOutside } from "../../links/openOutside";
import type { ScreenProps } from "../../navigation/screens";
import { StyleSheet } from "../../theme/StyleSheet";
import { ThemeManager } from "../../theme/ThemeManager";
import { contactText } from "../../utils/contactText";
import type { PickupDetails } from "../OrderData";
import { SheetTitle } from "../SheetTitle";

export interface OrderPickupDetailsOverlayScreenProps extends ScreenProps {
  /**
   * Both values read from it may be missing or empty; either way the box is left out.
   */
  pickupDetails: PickupDetails;
}

/** When a pick-up point is open, and whom to call there. */
export function OrderPickupDetailsOverlayScreen(props: OrderPickupDetailsOverlayScreenProps) {
  const { hours, phoneNumber } = props.pickupDetails;
  // The sheet's props go to the overlay and close goes to the button, so both must come from the
  // same useSheet call.
  const { sheet, close } = useSheet();
  // These are functions, called while rendering to get the image source.
  const { pickupDetailsClock, pickupDetailsPhone } = ThemeManager.icons;
  // Reached only from the phone box, which isn't rendered without a number, so the link never ends
  // in "undefined".
  const call = () => {
    AnalyticsZAT.track("call_agent", { bl: "pickup_details" });
    // The link takes the number as it came, while the box prints it through contactText. A change
    // to how the number looks therefore doesn't alter what is dialled.
    openOutside(`tel:${phoneNumber}`);
  };
  // The phone icon is flipped in right-to-left layouts, as a handset has a direction; the clock is
  // left as it is, since a mirrored one would show another time.
  return (
    <Overlay {...sheet} navigator={props.navigator} contentContainerStyle={styles.sheet}>
      {() => (
        <>
          <View style={styles.title}>
            <SheetTitle>{I18n.t("pickup_details")}</SheetTitle>
          </View>
          {hours ? (
            <View style={styles.box}>
              <Image source={pickupDetailsClock()} style={styles.icon} />
              <View style={styles.texts}>
                <Text>{I18n.t("pickup_details_operating_hours")}</Text>
                <Text style={styles.value}>{hours}</Text>
              </View>
            </View>
          ) : null}
          {phoneNumber ? (
            <Touchable accessibilityLabel={undefined} onPress={call} style={styles.box}>
              <Image
                source={pickupDetailsPhone()}
                style={[styles.icon, I18nManager.isRTL && styles.mirrored]}
              />
              <View style={styles.texts}>
                <Text>{I18n.t("pickup_details_contact")}</Text>
                <Text style={[styles.value, styles.number]}>{contactText(phoneNumber)}</Text>
              </View>
            </Touchable>
          ) : null}
          <PrimaryButton title={I18n.t("got_it")} onPress={close} style={styles.button} />
        </>
      )}
    </Overlay>
  );
}

/**
 * The box style serves both the hours, which can't be pressed, and the phone number, which can.
 * The underline on the number is what tells them apart. A horizontal scale of -1 mirrors the icon
 * without changing its size.
 */
const styles = StyleSheet.create({
  sheet: {
    gap: 8,
    paddingHorizontal: "$edgeSpacing",
    paddingBottom: "$safeAreaBottomSpacing + 16",
    borderTopStartRadius: 16,
    borderTopEndRadius: 16,
  },
  title: { alignItems: "center" },
  box: {
    flexDirection: "row",
    alignItems: "center",
    gap: 12,
    padding: 14,
    borderWidth: 2,
    borderStyle: "dashed",
    borderColor: "$zarnGrey3",
    borderRadius: 12,
  },
  icon: { width: 24, height: 24 },
  mirrored: { transform: [{ scaleX: -1 }] },
  texts: { flex: 1, gap: 2 },
  value: { fontSize: 19, fontWeight: "bold" },
  number: { textDecorationLine: "underline" },
  button: { marginTop: 8 },
});
