/*
 * Shows the reasons for a cancellation as a radio group with a free comment below, and hands the
 * choice to the opener. The chosen code and the comment live in the screen's own state until the
 * button is pressed. Nothing is sent from here: the button passes a callback to the sheet's
 * leaveFor, and that callback gives code and comment to onConfirm.
 */
import { useState } from "react";
import { ScrollView, View } from "react-native";
import { I18n } from "../../i18n/I18n";
import { Overlay, useSheet } from "../../kit/Overlay";
import { PrimaryButton } from "../../kit/PrimaryButton";
import { Text } from "../../kit/Text";
import { TextInput } from "../../kit/TextInput";
import type { ScreenProps } from "../../navigation/screens";
import { StyleSheet } from "../../theme/StyleSheet";
import { ThemeManager } from "../../theme/ThemeManager";
import { present } from "../../utils/present";
import { ChoiceRow } from "../ChoiceRow";
import type { CancelReason } from "../OrderData";
import { SheetTitle } from "../SheetTitle";

export interface CancellationReasonsScreenProps extends ScreenProps {
  /**
   * Each code identifies its row and marks it as chosen, so codes must differ within one list.
   * With no reasons there is no row to press, and the button stays disabled.
   */
  reasons?: readonly CancelReason[];
  isOverlay?: boolean;
  /**
   * Left out altogether when absent or empty, so that no blank line stands under the title.
   */
  subtitle?: string;
  /** Whoever asked for the reason sends the cancellation. */
  onConfirm: (reason: { code: string; comment: string }) => void;
}

/** Asks why an express shipment is to be cancelled. */
export function CancellationReasonsScreen(props: CancellationReasonsScreenProps) {
  const { navigator, reasons, subtitle, onConfirm } = props;
  const { sheet, leaveFor } = useSheet();
  // The code of the chosen reason, not its name. It starts out falsy, which keeps the button
  // disabled until a row is pressed; a later press replaces the code, and no press takes the
  // choice back.
  const [chosen, setChosen] = useState("");
  // Optional, unlike the reason. It is kept as typed and trimmed only on confirming, so " too late
  // " is handed over as "too late".
  const [comment, setComment] = useState("");
  return (
    <Overlay
      scrollsItself
      {...sheet}
      navigator={navigator}
      shouldHandleKeyboard
      contentContainerStyle={styles.sheet}
    >
      {() => (
        <>
          <SheetTitle>{I18n.t("cancel_reason_question")}</SheetTitle>
          {subtitle ? <Text style={styles.subtitle}>{subtitle}</Text> : null}
          <ScrollView keyboardShouldPersistTaps="handled" style={styles.list}>
            <View accessibilityRole="radiogroup" accessibilityLabel={I18n.t("cancel_reason_question")}>
              {present(reasons).map(({ code, name }) => (
                <ChoiceRow
                  key={code}
                  title={name}
                  isChosen={code === chosen}
                  onPress={() => setChosen(code)}
                />
              ))}
            </View>
            <TextInput
              accessibilityLabel={I18n.t("cancel_comment")}
              multiline
              value={comment}
              onChangeText={setComment}
              placeholder={I18n.t("cancel_comment")}
              placeholderTextColor={ThemeManager.colors.steelColor()}
              style={styles.comment}
            />
          </ScrollView>
          <PrimaryButton
            title={I18n.t("cancel_shipment_button")}
            disabled={!chosen}
            onPress={() => leaveFor(() => onConfirm({ code: chosen, comment: comment.trim() }))}
            style={styles.button}
          />
        </>
      )}
    </Overlay>
  );
}

/**
 * The list may shrink, so with many reasons it gives up height and scrolls, while title and button
 * keep theirs.
 */
const styles = StyleSheet.create({
  sheet: {
    paddingHorizontal: "$edgeSpacing",
    paddingBottom: "$safeAreaBottomSpacing + 16",
    borderTopStartRadius: 16,
    borderTopEndRadius: 16,
  },
  subtitle: { maxWidth: "90%", marginTop: -8, marginBottom: 8, color: "$grayColor" },
  list: { flexShrink: 1 },
  comment: {
    height: 84,
    marginVertical: 16,
    padding: 12,
    borderWidth: 1,
    borderColor: "$zarnGrey2",
    borderRadius: 8,
    textAlignVertical: "top",
  },
  button: { height: 48, borderRadius: 8 },
});
