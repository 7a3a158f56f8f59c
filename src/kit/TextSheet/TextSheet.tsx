import { useRef, useState } from "react";
import { Keyboard, View } from "react-native";
import { SafeArea } from "../../device/SafeArea";
import { I18n } from "../../i18n/I18n";
import { StyleSheet } from "../../theme/StyleSheet";
import { countCharacters } from "../FormTextInput";
import { Overlay, type OverlayHandle, type OverlayProps } from "../Overlay";
import { PrimaryButton } from "../PrimaryButton";
import { Text } from "../Text";
import { TextInput } from "../TextInput";

interface Common
  extends Pick<
    OverlayProps,
    "navigator" | "isFading" | "animationDuration" | "emptyAreaStyle" | "hideCloseButton"
  > {
  title: string;
  placeholder: string;
  /** What was written before. */
  text?: string;
  /** What becomes of the text, or doesn't. */
  disclaimer?: string;
}

/** A button hands the text in. The sheet stays for another try where that fails; otherwise closed, it forgets. */
interface HandedIn {
  maxLength?: number;
  onSubmit: (text: string) => Promise<unknown>;
  onClose?: undefined;
}

/** The text counts however the sheet closes. Return ends the writing. */
interface Kept {
  maxLength: number;
  onClose: (text: string) => void;
  onSubmit?: undefined;
}

export type TextSheetProps = Common & (HandedIn | Kept);

/** Writes a text of a few lines: a note, a review. */
export function TextSheet(props: TextSheetProps) {
  const { title, placeholder, text: before = "", maxLength, disclaimer, onSubmit, onClose, ...rest } = props;
  const sheet = useRef<OverlayHandle>(null);
  // Some servers make a number of a text such as "1004".
  const [text, setText] = useState(String(before));
  const [isSending, setSending] = useState(false);
  const counter = onClose ? `${text.length}/${maxLength}` : countCharacters(text.length, maxLength);

  // The key that ends the writing may leave a line feed behind.
  const keep = () => onClose?.(text.replace("\n", ""));
  const end = () => sheet.current?.close(true);
  const submit = async () => {
    setSending(true);
    try {
      await onSubmit?.(text);
      Keyboard.dismiss();
      sheet.current?.close();
    } catch {
      setSending(false);
    }
  };
  return (
    <Overlay {...rest} ref={sheet} onDismiss={keep} shouldHandleKeyboard accessibilityLabel={title}>
      {() => (
        <View style={styles.content}>
          <Text accessibilityRole="header" style={styles.title}>
            {title}
          </Text>
          <TextInput
            value={text}
            onChangeText={setText}
            accessibilityLabel={title}
            placeholder={placeholder}
            maxLength={maxLength}
            multiline
            autoFocus
            {...(onClose && {
              returnKeyType: "done",
              onSubmitEditing: end,
              onKeyPress: ({ nativeEvent }) => nativeEvent.key === "Enter" && end(),
            })}
            style={styles.input}
          />
          <Text style={styles.counter}>{counter}</Text>
          {disclaimer ? <Text style={styles.disclaimer}>{disclaimer}</Text> : null}
          {onSubmit ? (
            <PrimaryButton
              title={I18n.t("common_done")}
              isLoading={isSending}
              onPress={() => void submit()}
              style={styles.button}
            />
          ) : null}
        </View>
      )}
    </Overlay>
  );
}

const styles = StyleSheet.create({
  content: {
    gap: 8,
    padding: "$edgeSpacing",
    paddingTop: 24,
    paddingBottom: () => (SafeArea.isRequired() ? "$safeAreaBottomSpacing" : "$edgeSpacing"),
  },
  title: { fontSize: "$appFontTitleSmall", fontWeight: "bold" },
  input: {
    height: 120,
    marginTop: 8,
    padding: 12,
    textAlignVertical: "top",
    fontSize: 15,
    borderWidth: 1,
    borderRadius: 12,
    borderColor: "$formInputActiveColor",
    // It has the focus from the start, and the border shows it.
    outlineStyle: "solid",
    outlineWidth: 0,
  },
  counter: { minHeight: 16, textAlign: "right", fontSize: 12, color: "$steelColor" },
  disclaimer: { fontSize: 13, lineHeight: 18, color: "$darkPinkColor" },
  button: { marginTop: 8, borderRadius: 12 },
});
