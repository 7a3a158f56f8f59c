import { useState } from "react";
import { View } from "react-native";
import { I18n } from "../../../../src/i18n/I18n";
import { Overlay, useSheet } from "../../../../src/kit/Overlay";
import { PrimaryButton } from "../../../../src/kit/PrimaryButton";
import { Text } from "../../../../src/kit/Text";
import { TextInput } from "../../../../src/kit/TextInput";
import type { ScreenProps } from "../../../../src/navigation/screens";
import { StyleSheet } from "../../../../src/theme/StyleSheet";
import { sheetStyles } from "../../menu/sheetStyles";

export interface FoodCheckoutNoteScreenProps extends ScreenProps {
  title: string;
  placeholder: string;
  note?: string;
  onSubmit: (note: string) => Promise<unknown>;
}

const LONGEST_NOTE = 500;

/** Writes a note. What isn't handed in is forgotten. */
export function FoodCheckoutNoteScreen(props: FoodCheckoutNoteScreenProps) {
  const { navigator, title, placeholder, note = "", onSubmit } = props;
  const { sheet, close } = useSheet();
  const [text, setText] = useState(note);
  const [isLoading, setLoading] = useState(false);
  const left = LONGEST_NOTE - text.length;
  const submit = async () => {
    setLoading(true);
    // Whoever sends it tells of a failure; the text stays for another try.
    await onSubmit(text.trim()).then(close, () => undefined);
    setLoading(false);
  };
  return (
    <Overlay
      {...sheet}
      navigator={navigator}
      shouldHandleKeyboard
      accessibilityLabel={title}
      contentContainerStyle={sheetStyles.sheet}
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
            maxLength={LONGEST_NOTE}
            multiline
            autoFocus
            style={styles.input}
          />
          <Text style={styles.left}>{left <= LONGEST_NOTE / 4 ? `${left}/${LONGEST_NOTE}` : ""}</Text>
          <PrimaryButton
            title={I18n.t("common_done")}
            isLoading={isLoading}
            onPress={() => void submit()}
            style={sheetStyles.primary}
          />
        </View>
      )}
    </Overlay>
  );
}

const styles = StyleSheet.create({
  input: {
    height: 120,
    marginTop: 16,
    padding: 12,
    textAlignVertical: "top",
    fontSize: 15,
    borderWidth: 1,
    borderRadius: 12,
    borderColor: "$borderColor",
  },
  left: { minHeight: 18, marginVertical: 6, textAlign: "right", fontSize: 12, color: "$foodSlateGray" },
});
