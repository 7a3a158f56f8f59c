/*
 * Draws a search box that keeps its own text and reports every change of it. Typing, the clear
 * button, the handle and a new value from the parent all pass through changeText, which keeps the
 * text, the clear button and the caller in step. The parent's value is therefore a suggestion that
 * the box takes over, not the text it is bound to. Submitting hands over the current text and
 * closes the keyboard.
 */
import {
  type ReactNode,
  type Ref,
  useEffect,
  useEffectEvent,
  useImperativeHandle,
  useRef,
  useState,
} from "react";
import {
  I18nManager,
  Keyboard,
  type TextInput as NativeTextInput,
  Platform,
  type ReturnKeyTypeOptions,
  type StyleProp,
  View,
  type ViewStyle,
} from "react-native";
import { I18n } from "../../i18n/I18n";
import { Marketplace } from "../../marketplace/Marketplace";
import { StyleSheet } from "../../theme/StyleSheet";
import { ThemeManager } from "../../theme/ThemeManager";
import { Image, type ImageSource } from "../Image";
import { TextInput } from "../TextInput";
import { Touchable } from "../Touchable";
import { useFocusWhenSettled } from "../useFocusWhenSettled";

export interface SearchInputHandle {
  readonly inputRef: NativeTextInput | null;
  /**
   * Acts as typing does: the text is replaced and onChangeText is called.
   */
  changeText(text: string): void;
}

export interface SearchInputProps {
  /** A new text replaces what was typed; an empty one does not. */
  value?: string;
  onChangeText: (text: string) => void;
  /**
   * Gets the text as typed, without trimming, and is not called while the box is empty.
   */
  onSubmit?: (text: string) => void;
  /**
   * Also serves as the accessibility label; the translated "search" stands in when it is left out.
   */
  placeholder?: string;
  placeholderTextColor?: string;
  icon?: ImageSource;
  editable?: boolean;
  autoFocus?: boolean;
  /** Takes the focus once the screen has settled. */
  shouldAutoFocus?: boolean;
  returnKeyType?: ReturnKeyTypeOptions;
  blurOnSubmit?: boolean;
  style?: StyleProp<ViewStyle>;
  /** Stands at the start of the box. */
  renderStoreSelection?: () => ReactNode;
  ref?: Ref<SearchInputHandle>;
}

export function SearchInput(props: SearchInputProps) {
  const { value, onChangeText, onSubmit, shouldAutoFocus, returnKeyType = "search" } = props;
  const { editable = true, autoFocus = false, blurOnSubmit = false } = props;
  const placeholder = props.placeholder ?? I18n.t("search");
  // The first value is shown without being reported; onChangeText waits for the first change.
  const [text, setText] = useState(value ?? "");
  const [showClear, setShowClear] = useState(false);
  const [isActive, setIsActive] = useState(false);
  const input = useRef<TextInput>(null);

  // The clear button goes by next, because text still holds the old value during this call.
  const changeText = (next: string) => {
    setText(next);
    setShowClear(next !== "");
    onChangeText(next);
  };
  // With no dependency list the handle is made anew after each render, so its changeText calls the
  // latest onChangeText. The getter reads the input at the time of asking and gives null before it
  // is mounted.
  useImperativeHandle(props.ref, () => ({
    get inputRef() {
      return input.current?.ref ?? null;
    },
    changeText,
  }));

  // A caller that keeps what it is told hands the same text back.
  const followValue = useEffectEvent((next: string) => {
    if (next !== text) changeText(next);
  });
  // Holds the value of the previous run, and starts with the first one so that mounting reports
  // nothing. An empty value is not applied but is remembered: after "shoes", "", "shoes" the last
  // one differs from "" and is applied again.
  const lastValue = useRef(value);
  useEffect(() => {
    if (value && value !== lastValue.current) followValue(value);
    lastValue.current = value;
  }, [value]);

  // The ref keeps the answer of the first render, so changing shouldAutoFocus later has no effect.
  useFocusWhenSettled(input, useRef(shouldAutoFocus === true).current);

  // The keyboard closes even when there was no text to submit.
  const submit = () => {
    if (text) onSubmit?.(text);
    Keyboard.dismiss();
  };

  return (
    <View style={[styles.box, props.style, isActive && styles.active]}>
      {props.renderStoreSelection?.()}
      <Image source={props.icon ?? ThemeManager.icons.searchBar()} style={styles.icon} />
      <TextInput
        ref={input}
        accessibilityLabel={placeholder}
        value={text}
        onChangeText={changeText}
        onSubmitEditing={submit}
        onFocus={() => setIsActive(true)}
        onBlur={() => setIsActive(false)}
        placeholder={placeholder}
        placeholderTextColor={props.placeholderTextColor ?? ThemeManager.colors.steelColor()}
        editable={editable}
        tabIndex={editable ? 0 : -1}
        autoFocus={autoFocus}
        autoCapitalize="none"
        autoCorrect={false}
        autoComplete="off"
        returnKeyType={returnKeyType}
        blurOnSubmit={blurOnSubmit}
        style={styles.input}
      />
      {showClear ? (
        <Touchable
          accessibilityLabel={I18n.t("search_clear")}
          onPress={() => changeText("")}
          style={styles.clear}
        >
          <Image source={ThemeManager.icons.clearInput()} style={styles.clearIcon} />
        </Touchable>
      ) : null}
    </View>
  );
}

/**
 * The base is 40 or 36, and large text can outgrow it: at a text scale of 1 the second term is 22
 * and the base wins, at a scale of 2 it is 44 and wins over both.
 */
const inputHeight = () =>
  Math.max(
    Marketplace.isFood() || (I18nManager.isRTL && Platform.OS === "android") ? 40 : 36,
    22 * ThemeManager.metrics.textScale(),
  );

const styles = StyleSheet.create({
  box: {
    flexDirection: "row",
    alignItems: "center",
    overflow: "hidden",
    borderWidth: 1,
    borderColor: "$borderColor",
    borderRadius: 8,
  },
  active: { borderColor: "$formInputActiveColor" },
  icon: { width: 18, height: 18, marginStart: 10 },
  input: {
    outlineStyle: "solid",
    outlineWidth: 0,
    flex: 1,
    minHeight: inputHeight,
    marginBottom: -3,
    paddingStart: 10,
    fontSize: "$increasedBaseFont",
    color: () => (Marketplace.isFood() ? "$charcoalGreyColor" : "$steelColor"),
  },
  clear: { padding: 5, marginEnd: 7 },
  clearIcon: { width: 18, height: 18 },
});
