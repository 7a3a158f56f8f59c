/*
 * Shows the rider's title, a call button and a strip on how riders are cared for. A press on the
 * button either dials at once or opens a question first, depending on whether the server sent a
 * callModal. The strip opens its own overlay when it has content for one. Both overlays go through
 * the same one-at-a-time opener.
 */
import { View } from "react-native";
import { AnalyticsZAT } from "../../../../src/analytics/AnalyticsZAT";
import { callPhone } from "../../../../src/device/callPhone";
import { I18n } from "../../../../src/i18n/I18n";
import { HtmlView } from "../../../../src/kit/HtmlView";
import { Image } from "../../../../src/kit/Image";
import { Text } from "../../../../src/kit/Text";
import { Touchable } from "../../../../src/kit/Touchable";
import { oneAtATime } from "../../../../src/navigation/oneAtATime";
import { StyleSheet } from "../../../../src/theme/StyleSheet";
import { ThemeManager } from "../../../../src/theme/ThemeManager";
import { hasMembers } from "../../../../src/utils/hasMembers";
import type { InstantRiderData } from "../InstantOrderTrackingData";
import type { InstantRiderDetailsProps } from "./InstantRiderDetails";

interface Props extends Pick<InstantRiderDetailsProps, "navigator" | "orderNr" | "orderStatus"> {
  /**
   * Required here, unlike in the parent's props, because the parent renders nothing until there is
   * a rider with a title.
   */
  rider: InstantRiderData;
  padding: number;
}

/** The rider, the way to call them, and how they are looked after. */
export function RiderInfo({ rider, navigator, orderNr, orderStatus, padding }: Props) {
  const { title, phone, callModal, daCare } = rider;
  const opener = oneAtATime(navigator);
  // Takes the number as an argument so that the check for a phone around the button also settles
  // its type: only a filled number gets here.
  const call = (riderPhone: string) => {
    // Sent before the choice below, so "launch" means that the button was pressed, not that a call
    // was made. The question screen reports its own outcome, "wait" or "force_call".
    AnalyticsZAT.track("action_call_da", { sts: orderStatus, oid: orderNr, ac: "launch" });
    // A missing or empty callModal means there is nothing to ask. Otherwise the number travels on
    // to the overlay and nothing is dialled here.
    if (!hasMembers(callModal)) return callPhone(riderPhone);
    void opener.showOverlay({
      screen: "zarn.InstantCallDriverScreen",
      passProps: { riderPhone, callModal, orderNr, status: orderStatus },
    });
  };
  // Content of the care overlay. If daCare has a title but no modal, the strip is still drawn, but
  // it is disabled and pressing it does nothing.
  const care = daCare?.modal;
  return (
    <View style={[styles.info, { paddingHorizontal: padding }]}>
      <View style={styles.row}>
        <HtmlView value={title} stylesheet={{ p: styles.title }} style={styles.texts} />
        {phone ? (
          <Touchable
            accessibilityLabel={I18n.t("instant_call_rider")}
            onPress={() => call(phone)}
            style={styles.call}
          >
            <Image source={ThemeManager.icons.phone()} resizeMode="contain" style={styles.icon} />
          </Touchable>
        ) : null}
      </View>
      {hasMembers(daCare) ? (
        <Touchable
          accessibilityLabel={undefined}
          disabled={!hasMembers(care)}
          onPress={() =>
            void opener.showOverlay({ screen: "zarn.InstantDriverCareScreen", passProps: { modal: care } })
          }
          style={[styles.care, { backgroundColor: daCare.bgColor }]}
        >
          <Text allowFontScaling style={styles.careText}>
            {daCare.title} <Text style={styles.careLabel}>{daCare.label}</Text>
          </Text>
        </Touchable>
      ) : null}
    </View>
  );
}

const styles = StyleSheet.create({
  info: { gap: 12 },
  row: { flexDirection: "row", alignItems: "center", gap: 12 },
  texts: { flex: 1 },
  title: { fontSize: 18, color: "$instantCTAColor" },
  call: { width: 44, height: 44, alignItems: "center", justifyContent: "center" },
  icon: { width: 30, height: 30 },
  care: {
    minHeight: 44,
    justifyContent: "center",
    paddingHorizontal: 12,
    paddingVertical: 8,
    borderRadius: 8,
  },
  careText: { fontSize: 14, lineHeight: 20, color: "$instantStatusBlue" },
  careLabel: { fontWeight: "bold", textDecorationLine: "underline", color: "$instantStatusBlue" },
});
