/*
 * Shows a popup whose picture, words and buttons all come from the `callModal` it is given, and
 * which offers to phone the rider or to wait. Each button leads to the same handler, which tracks
 * the choice, dials if a call was chosen, and closes the popup. Nothing is kept in state: the type
 * of a button alone decides what it does and how it looks.
 */
import { useRef } from "react";
import { View } from "react-native";
import { AnalyticsZAT } from "../../../../src/analytics/AnalyticsZAT";
import { callPhone } from "../../../../src/device/callPhone";
import { Image } from "../../../../src/kit/Image";
import { Overlay, type OverlayHandle } from "../../../../src/kit/Overlay";
import { PrimaryButton } from "../../../../src/kit/PrimaryButton";
import { Text } from "../../../../src/kit/Text";
import type { ScreenProps } from "../../../../src/navigation/screens";
import { StyleSheet } from "../../../../src/theme/StyleSheet";
import { present } from "../../../../src/utils/present";
import { InstantCTATypes } from "../../instantConstants";
import type { InstantCallModal } from "../InstantOrderTrackingData";

export interface InstantCallDriverScreenProps extends ScreenProps {
  callModal: InstantCallModal;
  riderPhone: string;
  /**
   * Goes into the analytics event only, as the status does; the call itself needs just the phone
   * number.
   */
  orderNr: string;
  /** The order's. */
  status?: string;
}

/** Whoever rides can't answer: asks whether the call can wait. */
export function InstantCallDriverScreen(props: InstantCallDriverScreenProps) {
  const { navigator, callModal, riderPhone, orderNr: oid, status: sts } = props;
  const { title, description, imageUrl, cta } = callModal;
  const sheet = useRef<OverlayHandle>(null);
  // Both choices end here. The event is tracked before the dialling, and the popup closes whether
  // or not a call was made.
  const answer = (isCall: boolean) => {
    AnalyticsZAT.track("action_call_da", { sts, oid, ac: isCall ? "force_call" : "wait" });
    if (isCall) callPhone(riderPhone);
    sheet.current?.close();
  };
  return (
    <Overlay ref={sheet} navigator={navigator} isPopup hideCloseButton animationArbitraryHeight={600}>
      {() => (
        <View style={styles.content}>
          {imageUrl ? <Image source={{ uri: imageUrl }} resizeMode="contain" style={styles.picture} /> : null}
          <Text allowFontScaling accessibilityRole="header" style={styles.title}>
            {title}
          </Text>
          <Text allowFontScaling style={styles.text}>
            {description}
          </Text>
          <View style={styles.buttons}>
            {present(cta).map(({ type, text }, index) => {
              // Anything but PRIMARY counts as waiting. With a PRIMARY button and one of another
              // type, the first is filled, dials and tracks "force_call"; the second is outlined
              // and tracks "wait".
              const isCall = type === InstantCTATypes.PRIMARY;
              // The index keeps the keys apart where two buttons have the same text.
              return (
                <PrimaryButton
                  key={`${text} ${index}`}
                  title={text}
                  isOutlined={!isCall}
                  onPress={() => answer(isCall)}
                  style={[styles.button, isCall && styles.call]}
                  textStyle={styles.buttonText}
                />
              );
            })}
          </View>
        </View>
      )}
    </Overlay>
  );
}

const styles = StyleSheet.create({
  content: { alignItems: "center", gap: 12, padding: 20 },
  picture: { width: 135, height: 130 },
  title: { textAlign: "center", fontSize: "$instantHeading", fontWeight: "bold", color: "$instantCTAColor" },
  text: { textAlign: "center", fontSize: 15, lineHeight: 21, color: "$instantGrayColor" },
  buttons: { flexDirection: "row", gap: 10, alignSelf: "stretch", marginTop: 4 },
  button: { flex: 1, minHeight: 48, paddingHorizontal: 8, borderRadius: 10 },
  call: { backgroundColor: "$instantPrimaryColor" },
  buttonText: { textAlign: "center", fontSize: 15 },
});
