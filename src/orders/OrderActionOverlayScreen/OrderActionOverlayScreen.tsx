/*
 * Shows a code in a sheet with a title, an explanation and a disclaimer, and a button that
 * confirms it. The type picks one of two sets of texts; layout and behaviour are the same for
 * both. Only the button leads to onSuccess, handed over through the sheet's leaveFor.
 */
import { I18n } from "../../i18n/I18n";
import { Overlay, useSheet } from "../../kit/Overlay";
import { PrimaryButton } from "../../kit/PrimaryButton";
import { Text } from "../../kit/Text";
import type { ScreenProps } from "../../navigation/screens";
import { OrderActionTypes } from "../../store/statuses";
import { StyleSheet } from "../../theme/StyleSheet";

export interface OrderActionOverlayScreenProps extends ScreenProps {
  /**
   * Shown as it comes and selectable, so that the customer can copy it.
   */
  code?: string;
  /** One of `OrderActionTypes`. */
  type?: string;
  shipmentNumber?: string;
  orderNumber?: string;
  /** The customer has made use of the code. */
  onSuccess?: () => void;
}

/** The code that opens a locker, or that the driver asks for. */
export function OrderActionOverlayScreen(props: OrderActionOverlayScreenProps) {
  const { navigator, code, type, onSuccess } = props;
  const { sheet, leaveFor } = useSheet();
  // Serves as the stem of the three text keys: a locker code gives locker_code_title,
  // locker_code_text and locker_code_disclaimer. Whatever else the type is, even undefined, gets
  // the delivery texts, so a new type with words of its own needs a case here.
  const kind = type === OrderActionTypes.LOCKER_CODE ? "locker_code" : "delivery_code";
  return (
    <Overlay {...sheet} navigator={navigator} contentContainerStyle={styles.sheet}>
      {() => (
        <>
          <Text accessibilityRole="header" style={styles.title}>
            {I18n.t(`${kind}_title`)}
          </Text>
          <Text style={styles.text}>{I18n.t(`${kind}_text`)}</Text>
          <Text selectable style={styles.code}>
            {code}
          </Text>
          <Text style={[styles.text, styles.disclaimer]}>{I18n.t(`${kind}_disclaimer`)}</Text>
          <PrimaryButton
            title={I18n.t("got_it")}
            onPress={() => leaveFor(() => onSuccess?.())}
            style={styles.button}
          />
        </>
      )}
    </Overlay>
  );
}

/**
 * The disclaimer is laid over the text style, so it keeps the margin and centring and changes only
 * size and colour.
 */
const styles = StyleSheet.create({
  sheet: {
    alignItems: "center",
    paddingTop: 24,
    paddingHorizontal: "$edgeSpacing",
    paddingBottom: "$safeAreaBottomSpacing + 16",
    borderTopStartRadius: 16,
    borderTopEndRadius: 16,
  },
  title: { fontSize: 19, fontWeight: "bold", textAlign: "center" },
  text: { marginTop: 8, textAlign: "center" },
  code: {
    width: "80%",
    marginTop: 20,
    marginBottom: 12,
    paddingVertical: 14,
    borderWidth: 2,
    borderStyle: "dashed",
    borderColor: "$zarnGrey2",
    borderRadius: 12,
    fontSize: 32,
    fontWeight: "bold",
    textAlign: "center",
  },
  disclaimer: { fontSize: 13, color: "$grayColor" },
  button: { width: "100%", height: 48, marginTop: 20, borderRadius: 8 },
});
