import { Form } from "react-final-form";
import { Keyboard, View } from "react-native";
import { SafeArea } from "../../../../src/device/SafeArea";
import { I18n } from "../../../../src/i18n/I18n";
import { FormSubmitButton } from "../../../../src/kit/FormSubmitButton";
import { FormTextInput } from "../../../../src/kit/FormTextInput";
import { Overlay, useSheet } from "../../../../src/kit/Overlay";
import { Text } from "../../../../src/kit/Text";
import { useKeyboardIsVisible } from "../../../../src/kit/useKeyboardIsVisible";
import type { ScreenProps } from "../../../../src/navigation/screens";
import { StyleSheet } from "../../../../src/theme/StyleSheet";
import { sheetStyles } from "../../menu/sheetStyles";

export interface FoodCheckoutNoteScreenProps extends ScreenProps {
  title: string;
  placeholder: string;
  note?: string;
  /** Tells the customer of a failure itself. */
  onSubmit: (note: string) => Promise<unknown>;
  /** What becomes of the note, or doesn't. */
  disclaimer?: string;
}

/** Writes a note. What isn't handed in is forgotten. */
export function FoodCheckoutNoteScreen(props: FoodCheckoutNoteScreenProps) {
  const { navigator, title, placeholder, note, onSubmit, disclaimer } = props;
  const { sheet, close } = useSheet();
  const isKeyboardVisible = useKeyboardIsVisible();
  const submit = (typed: { note?: string }) => {
    const leave = () => {
      Keyboard.dismiss();
      close();
    };
    // After a failure the text stays for another try.
    return onSubmit(typed.note?.trim() ?? "").then(leave, () => undefined);
  };
  return (
    <Overlay
      {...sheet}
      navigator={navigator}
      isFading
      animationDuration={350}
      shouldHandleKeyboard
      accessibilityLabel={title}
      emptyAreaStyle={styles.backdrop}
    >
      {() => (
        <Form onSubmit={submit} initialValues={{ note }}>
          {() => (
            <View>
              <View style={styles.content}>
                <Text accessibilityRole="header" style={sheetStyles.title}>
                  {title}
                </Text>
                <FormTextInput
                  id="note"
                  accessibilityLabel={title}
                  placeholder={placeholder}
                  maxLength={500}
                  showRemainingChars
                  shouldHideError
                  multiline
                  autoFocus
                  style={sheetStyles.input}
                />
                {disclaimer ? <Text style={styles.disclaimer}>{disclaimer}</Text> : null}
              </View>
              <FormSubmitButton
                title={I18n.t("common_done")}
                style={isKeyboardVisible || !SafeArea.isRequired() ? null : styles.aboveEdge}
              />
            </View>
          )}
        </Form>
      )}
    </Overlay>
  );
}

const styles = StyleSheet.create({
  backdrop: { backgroundColor: "rgba(0, 0, 0, 0.7)" },
  content: { gap: 8, padding: "$edgeSpacing" },
  disclaimer: { fontSize: "$appFontFootnote", lineHeight: 18, color: "$darkPinkColor" },
  aboveEdge: { marginBottom: "$safeAreaBottomSpacing" },
});
