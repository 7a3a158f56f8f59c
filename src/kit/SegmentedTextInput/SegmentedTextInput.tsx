import { useRef, useState } from "react";
import {
  I18nManager,
  type KeyboardTypeOptions,
  type StyleProp,
  type TextInputKeyPressEvent,
  type TextStyle,
  View,
  type ViewStyle,
} from "react-native";
import { I18n } from "../../i18n/I18n";
import { StyleSheet } from "../../theme/StyleSheet";
import { useLatest } from "../../utils/useLatest";
import { FormUtils } from "../FormUtils";
import { TextInput } from "../TextInput";

export interface SegmentedTextInputProps {
  /** The row as it was last reported; empty boxes are spaces. */
  value?: string;
  length: number;
  keyboardType?: KeyboardTypeOptions;
  onChangeText: (row: string) => void;
  style?: StyleProp<ViewStyle>;
  boxStyle?: StyleProp<TextStyle>;
  focusedBoxStyle?: StyleProp<TextStyle>;
}

/** A code in boxes of one character each. What the boxes show is what their owner hands back. */
export function SegmentedTextInput(props: SegmentedTextInputProps) {
  const { value = "", length, keyboardType, onChangeText } = props;
  const inputs = useRef<(TextInput | null)[]>([]);
  const [focused, setFocused] = useState<number>();
  const row = Array.from({ length }, (_, index) => value[index]?.trim() ?? "");
  /** Phones tell a key both as a press and as a change of the text. */
  const reported = useLatest({ row });

  const focus = (index: number) => inputs.current[index]?.ref?.focus();
  const report = (index: number, character: string) => {
    const changed = reported.current.row.map((own, at) => (at === index ? character : own));
    reported.current.row = changed;
    onChangeText(changed.map((own) => own || " ").join(""));
  };
  const type = (index: number, character: string) => {
    report(index, character);
    focus(index + 1);
  };
  const erase = (index: number) => {
    const wasEmpty = !reported.current.row[index];
    report(index, "");
    if (wasEmpty) focus(index - 1);
  };

  const onKeyPress = (index: number, event: TextInputKeyPressEvent) => {
    const { key, ctrlKey, metaKey } = event.nativeEvent as {
      key: string;
      ctrlKey?: boolean;
      metaKey?: boolean;
    };
    const character = FormUtils.toLatinDigits(key);
    // A keyboard with cables also tells of its arrows and of "Ctrl+V".
    if (ctrlKey || metaKey || (key !== "Backspace" && character.length !== 1)) return;
    event.preventDefault();
    if (key === "Backspace") erase(index);
    else if (character.trim()) type(index, character);
  };

  /** A paste, the code that the phone offers, or a key of a keyboard that names none. */
  const onChange = (index: number, text: string) => {
    const typed = FormUtils.toLatinDigits(text).replace(/\s/g, "");
    if (typed.length === length && /^\d+$/.test(typed)) {
      onChangeText(typed);
      focus(length - 1);
      return;
    }
    const own = reported.current.row[index] ?? "";
    const added = typed.startsWith(own) ? typed.slice(own.length) : typed;
    if (added.length === 1) type(index, added);
    else if (!typed && own) erase(index);
  };

  return (
    <View style={[styles.row, props.style]}>
      {row.map((character, index) => (
        <TextInput
          key={index}
          ref={(input) => {
            inputs.current[index] = input;
          }}
          accessibilityLabel={I18n.t("code_digit", { number: index + 1, count: length })}
          autoCapitalize="none"
          autoComplete="one-time-code"
          autoCorrect={false}
          autoFocus={index === 0}
          keyboardType={keyboardType}
          selectTextOnFocus
          value={character}
          onKeyPress={(event) => onKeyPress(index, event)}
          onChangeText={(text) => onChange(index, text)}
          onFocus={() => setFocused(index)}
          onBlur={() => setFocused((current) => (current === index ? undefined : current))}
          style={[
            styles.box,
            props.boxStyle,
            focused === index && [styles.focusedBox, props.focusedBoxStyle],
          ]}
        />
      ))}
    </View>
  );
}

const styles = StyleSheet.create({
  /** Numbers run from left to right in every language. */
  row: { flexDirection: () => (I18nManager.isRTL ? "row-reverse" : "row"), gap: 8 },
  box: {
    flex: 1,
    minWidth: 0,
    maxWidth: 52,
    height: 56,
    borderWidth: 1,
    borderColor: "$zarnGrey3",
    borderRadius: 10,
    textAlign: "center",
    fontSize: 22,
    fontWeight: "bold",
    outlineStyle: "solid",
    outlineWidth: 0,
  },
  focusedBox: { borderColor: "$formInputActiveColor", borderWidth: 2 },
});
