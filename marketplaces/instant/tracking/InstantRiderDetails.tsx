/*
 * Shows a rider's title as HTML with a button that dials their phone number directly. Pressing the
 * button first reports the call to analytics, then opens a tel: link.
 */
import { Linking, View } from "react-native";
import { AnalyticsZAT } from "../../../src/analytics/AnalyticsZAT";
import { I18n } from "../../../src/i18n/I18n";
import { HtmlView } from "../../../src/kit/HtmlView";
import { Image } from "../../../src/kit/Image";
import { Touchable } from "../../../src/kit/Touchable";
import { StyleSheet } from "../../../src/theme/StyleSheet";
import { ThemeManager } from "../../../src/theme/ThemeManager";
import type { InstantRiderData } from "./InstantOrderTrackingData";

interface Props {
  rider?: InstantRiderData;
  orderNr: string;
  orderStatus?: string;
}

/** Who brings the order, and how to reach them. */
export function InstantRiderDetails({ rider, orderNr, orderStatus }: Props) {
  // The title decides whether the block exists at all: a rider with a phone but no title shows
  // nothing, and so cannot be called from here.
  if (!rider?.title) return null;
  const { title, phone } = rider;
  // Runs only from the button, which is rendered only when phone is filled, so the link is never
  // built from a missing number. The event carries the order's status and number, and is sent
  // before the phone app can take over the screen.
  const call = () => {
    AnalyticsZAT.track("action_call_da", { sts: orderStatus, oid: orderNr, ac: "launch" });
    void Linking.openURL(`tel:${phone}`);
  };
  return (
    <View style={styles.block}>
      <HtmlView value={title} stylesheet={{ p: styles.title }} style={styles.texts} />
      {phone ? (
        <Touchable accessibilityLabel={I18n.t("instant_call_rider")} onPress={call} style={styles.call}>
          <Image source={ThemeManager.icons.phone()} resizeMode="contain" style={styles.icon} />
        </Touchable>
      ) : null}
    </View>
  );
}

const styles = StyleSheet.create({
  block: {
    flexDirection: "row",
    alignItems: "center",
    gap: 12,
    marginTop: 8,
    padding: "$edgeSpacing",
    backgroundColor: "$whiteColor",
  },
  texts: { flex: 1 },
  title: { fontSize: 18, color: "$instantCTAColor" },
  call: { width: 44, height: 44, alignItems: "center", justifyContent: "center" },
  icon: { width: 30, height: 30 },
});
