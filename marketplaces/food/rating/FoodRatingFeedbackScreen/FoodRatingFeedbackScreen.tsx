import { useRef, useState } from "react";
import { View } from "react-native";
import { I18n } from "../../../../src/i18n/I18n";
import { Overlay, type OverlayHandle } from "../../../../src/kit/Overlay";
import { Text } from "../../../../src/kit/Text";
import { TextInput } from "../../../../src/kit/TextInput";
import type { ScreenProps } from "../../../../src/navigation/screens";
import { StyleSheet } from "../../../../src/theme/StyleSheet";
import { sheetStyles } from "../../menu/sheetStyles";
import { LONGEST_REVIEW } from "../LONGEST_REVIEW";

export interface FoodRatingFeedbackScreenProps extends ScreenProps {
  review?: string;
  outletName: string;
  mode: "food" | "delivery";
  /** However the sheet closes. */
  onDismiss: (review: string) => void;
}

/** Writes a review. */
export function FoodRatingFeedbackScreen(props: FoodRatingFeedbackScreenProps) {
  const { navigator, review = "", outletName, mode, onDismiss } = props;
  const sheet = useRef<OverlayHandle>(null);
  const close = () => sheet.current?.close(true);
  const [text, setText] = useState(review);
  const title = I18n.t(mode === "food" ? "food_feedback_food" : "food_feedback_delivery");
  const placeholder =
    mode === "food"
      ? `${I18n.t("food_feedback_food_placeholder")} ${outletName}`
      : I18n.t("food_feedback_delivery_placeholder");
  return (
    <Overlay
      ref={sheet}
      navigator={navigator}
      shouldHandleKeyboard
      hideCloseButton
      accessibilityLabel={title}
      contentContainerStyle={sheetStyles.sheet}
      // The key that ends the writing leaves a line feed behind.
      onDismiss={() => onDismiss(text.replace("\n", ""))}
    >
      {() => (
        <View style={sheetStyles.content}>
          <Text accessibilityRole="header" style={sheetStyles.title}>
            {title}
          </Text>
          <TextInput
            value={text}
            onChangeText={setText}
            accessibilityLabel={title}
            placeholder={placeholder}
            maxLength={LONGEST_REVIEW}
            returnKeyType="done"
            multiline
            autoFocus
            onSubmitEditing={close}
            onKeyPress={({ nativeEvent }) => nativeEvent.key === "Enter" && close()}
            style={sheetStyles.input}
          />
          <Text style={styles.counter}>{`${text.length}/${LONGEST_REVIEW}`}</Text>
        </View>
      )}
    </Overlay>
  );
}

const styles = StyleSheet.create({
  counter: { marginVertical: 8, textAlign: "right", fontSize: 12, color: "$foodSlateGray" },
});
