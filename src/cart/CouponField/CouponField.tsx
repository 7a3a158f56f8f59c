/*
 * Takes a coupon code and shows what became of it: an input while there is no code or the last one
 * was refused, a row with a remove button once it holds. The caller owns code, error and
 * isLoading; the typed text lives in a CouponEntry, made here or passed in by a parent with its
 * own apply button. onApply and onRemove report what the customer wants, and the outcome comes
 * back as new props. When loading ends in an error, the focus returns to the input.
 */
import { type ReactNode, useEffect, useEffectEvent, useRef, useState } from "react";
import { AccessibilityInfo, type StyleProp, type TextInputProps, type TextStyle, View } from "react-native";
import { I18n } from "../../i18n/I18n";
import { Button } from "../../kit/Button";
import { HapticsView } from "../../kit/HapticsView";
import { Image } from "../../kit/Image";
import { Text } from "../../kit/Text";
import { TextInput } from "../../kit/TextInput";
import { Marketplace } from "../../marketplace/Marketplace";
import { StyleSheet } from "../../theme/StyleSheet";
import { ThemeManager } from "../../theme/ThemeManager";

interface CouponEntry {
  /**
   * Kept as typed, blanks included; CouponField trims it when it applies it.
   */
  text: string;
  setText: (text: string) => void;
  /** Somebody is typing. */
  isActive: boolean;
  setActive: (isActive: boolean) => void;
  /** A keyboard is about to move the focus on: what it is to find next has to be there at once. */
  onTab?: () => void;
}

/**
 * The code is read on the first render only, so one that arrives later doesn't overwrite what
 * somebody is typing. Null and undefined both start an empty field.
 */
export function useCouponEntry(code?: string | null): CouponEntry {
  const [text, setText] = useState(code ?? "");
  const [isActive, setActive] = useState(false);
  return { text, setText, isActive, setActive };
}

export interface CouponFieldProps {
  /** For who applies it by a button elsewhere; here there is none then. */
  entry?: CouponEntry;
  /** What the basket holds. The server may have refused it: the error then says why. */
  code?: string;
  /**
   * Brings back the input in place of the applied row, and hides message.
   */
  error?: ReactNode;
  /** What the coupon brings. */
  message?: ReactNode;
  /**
   * Gets the trimmed text. It isn't called while that is empty, or while the field is loading or
   * disabled.
   */
  onApply: (code: string) => void;
  onRemove: () => void;
  /**
   * Has to turn true for a request and false after it: that change is what sends the focus back
   * after a refusal.
   */
  isLoading: boolean;
  isDisabled?: boolean;
  /** A server may tell small letters from capitals. */
  autoCapitalize?: TextInputProps["autoCapitalize"];
}

/** Where the customer types a coupon, and takes it off again. */
export function CouponField(props: CouponFieldProps) {
  const { code, error, message, onApply, onRemove, isLoading, isDisabled = false } = props;
  // Called even when an entry is passed, because hooks have to run in the same order on each
  // render. Its state then lies idle.
  const ownEntry = useCouponEntry(code);
  const { text, setText, isActive, setActive } = props.entry ?? ownEntry;
  // " SPRING " is applied as "SPRING", and blanks alone count as nothing typed.
  const typed = text.trim();
  const canApply = typed !== "" && !isLoading && !isDisabled;
  // Submitting from the keyboard gets here without the button, so its disabled state alone
  // wouldn't stop an empty or repeated request.
  const apply = () => canApply && onApply(typed);
  // The text doesn't follow code, so it is emptied here; otherwise the input would come back with
  // the removed coupon still in it.
  const remove = () => {
    setText("");
    onRemove();
  };
  const { icons } = ThemeManager;

  const input = useRef<TextInput>(null);
  // An effect event sees the error and text of the latest render without being a dependency of the
  // effect. Were they dependencies, the effect would also run on each key typed.
  const goBackToField = useEffectEvent(() => {
    const field = input.current?.ref;
    // After a success the applied row has replaced the input and there is no field to focus. An
    // empty text, as remove leaves it, doesn't call for the focus either.
    if (error && typed && field) AccessibilityInfo.sendAccessibilityEvent(field, "focus");
  });
  // Starts with the current value, so mounting alone doesn't count as the end of a request.
  const wasLoading = useRef(isLoading);
  useEffect(() => {
    // A refusal runs isLoading through false, true, false, and just the last step gets past this
    // check. The ref is updated after the comparison, or the two would be equal each time.
    if (wasLoading.current && !isLoading) goBackToField();
    wasLoading.current = isLoading;
  }, [isLoading]);

  const applied = (
    <>
      <Text numberOfLines={1} style={styles.code}>
        {code}
      </Text>
      <Image source={icons.couponValid()} style={styles.validIcon} />
      <View style={styles.grow} />
      <Button
        title={I18n.t("remove")}
        isLoading={isLoading}
        disabled={isDisabled}
        onPress={remove}
        style={styles.button}
        textStyle={styles.remove}
      />
    </>
  );
  // This part is drawn with a code only if there is an error, so the clear button belongs to
  // refused codes. With an outside entry the apply button is left out, and Tab calls onTab before
  // the focus moves on.
  const field = (
    <>
      <TextInput
        ref={input}
        value={text}
        onChangeText={setText}
        onFocus={() => setActive(true)}
        onBlur={() => setActive(false)}
        onSubmitEditing={apply}
        onKeyPress={({ nativeEvent }) => nativeEvent.key === "Tab" && props.entry?.onTab?.()}
        placeholder={I18n.t("enter_coupon_code")}
        placeholderTextColor={ThemeManager.colors.steelColor()}
        accessibilityLabel={I18n.t("enter_coupon_code")}
        autoCapitalize={props.autoCapitalize ?? "characters"}
        autoCorrect={false}
        returnKeyType="done"
        style={styles.input}
      />
      {code ? (
        <Button accessibilityLabel={I18n.t("coupon_clear")} onPress={remove} style={styles.clear}>
          <Image source={icons.clearInput()} style={styles.clearIcon} />
        </Button>
      ) : null}
      {props.entry ? null : (
        <HapticsView disabled={!Marketplace.isZarn() || !canApply}>
          <Button
            title={I18n.t("apply")}
            isLoading={isLoading}
            disabled={!canApply}
            onPress={apply}
            style={styles.button}
            textStyle={[styles.apply, !typed && styles.dimmed]}
          />
        </HapticsView>
      )}
    </>
  );
  // The active style comes last, so a refused field shows the active border while it has the
  // focus. The live region stays mounted without a text, since screen readers announce changes
  // within a region they already know.
  return (
    <View>
      <View style={[styles.row, error ? styles.failed : null, isActive && styles.active]}>
        {code && !error ? applied : field}
      </View>
      <View aria-live="polite">
        {error ? (
          <Reason text={error} style={styles.error} />
        ) : (
          <Reason text={message} style={styles.message} />
        )}
      </View>
    </View>
  );
}

/** What is no plain text draws itself. */
const Reason = ({ text, style }: { text: ReactNode; style: StyleProp<TextStyle> }) =>
  typeof text === "string" && text ? <Text style={[styles.reason, style]}>{text}</Text> : text;

/**
 * The input's least width grows with the text: 130 at scale 1, 260 at scale 2. When the button no
 * longer fits beside it, the row wraps, and the automatic start margin keeps the button at the end
 * of its line.
 */
const styles = StyleSheet.create({
  // Large letters put the button beneath the code.
  row: {
    flexDirection: "row",
    flexWrap: "wrap",
    alignItems: "center",
    paddingStart: 14,
    borderWidth: 1,
    borderRadius: 8,
    borderColor: "$borderColor",
    backgroundColor: "$whiteColor",
  },
  failed: { borderColor: "$redColor" },
  active: { borderColor: "$formInputActiveColor" },
  grow: { flex: 1 },
  code: { flexShrink: 1, fontSize: 14, fontWeight: "bold" },
  validIcon: { width: 15, height: 15, marginStart: 6 },
  remove: { fontWeight: "bold", color: "$redColor" },
  input: {
    flex: 1,
    minWidth: "130 * $textScale",
    minHeight: 46,
    fontSize: 14,
    // The row shows the focus.
    outlineStyle: "solid",
    outlineWidth: 0,
  },
  clear: { minWidth: 32, minHeight: 32 },
  clearIcon: { width: 16, height: 16 },
  button: { marginStart: "auto", minHeight: 46, paddingHorizontal: 14 },
  apply: { fontWeight: "bold", textTransform: "capitalize", color: "$accentColor" },
  dimmed: { opacity: 0.4 },
  reason: { marginTop: 8, marginHorizontal: 14, fontSize: 13 },
  error: { color: "$redColor" },
  message: { color: "$greenColor" },
});
