/*
 * Draws a search field in one of two forms: with onPress it is a button that only shows the text,
 * otherwise an input that can be typed in. The bar holds no text itself. Each edit goes out
 * through onSearchQueryChange, and the parent has to hand it back as searchQuery. Submitting goes
 * through a length check before goToSearchResults is called.
 */
import { useEffect, useRef } from "react";
import { I18nManager, Keyboard, type StyleProp, View, type ViewStyle } from "react-native";
import { I18n } from "../../../src/i18n/I18n";
import { Image } from "../../../src/kit/Image";
import { Text } from "../../../src/kit/Text";
import { TextInput } from "../../../src/kit/TextInput";
import { Touchable } from "../../../src/kit/Touchable";
import type { ScreenNavigator } from "../../../src/navigation/ScreenNavigator";
import { StyleSheet } from "../../../src/theme/StyleSheet";
import { Icons } from "../theme/Icons";
import { HTColors, HTFontSizes, HTSpacing } from "../theme/tokens";

export interface HTSearchBarProps {
  /**
   * The field's value. If the parent doesn't update it after a change, what was typed doesn't
   * stay.
   */
  searchQuery?: string;
  placeholderText?: string;
  customStyle?: StyleProp<ViewStyle>;
  /** Hears nothing, not an empty text, when the bar is empty. */
  onSearchQueryChange?: (query?: string) => void;
  /**
   * The clear button also needs some text to be there.
   */
  viewClearButton?: boolean;
  onFocus?: () => void;
  /** Makes the bar a button. */
  onPress?: () => void;
  /**
   * Gets the text as typed, outer spaces included.
   */
  goToSearchResults?: (query: string) => void;
  /**
   * Used only for autoFocusOnVisible, which does nothing without it.
   */
  navigator?: ScreenNavigator;
  /** Takes the focus whenever its screen comes into view. */
  autoFocusOnVisible?: boolean;
  /**
   * Its button shows only while there is text, so an empty bar offers no cancel.
   */
  onCancel?: () => void;
}

export function HTSearchBar(props: HTSearchBarProps) {
  const { searchQuery = "", placeholderText, customStyle, onSearchQueryChange, viewClearButton } = props;
  const { onFocus, onPress, goToSearchResults, navigator, autoFocusOnVisible, onCancel } = props;
  const input = useRef<TextInput>(null);
  // Listens for the screen appearing rather than focusing on mount, so coming back to the screen
  // focuses the field again. In the button form there is no input, and the optional chaining makes
  // the call do nothing.
  useEffect(() => {
    if (!navigator || !autoFocusOnVisible) return;
    const subscription = navigator.onAppear(() => input.current?.ref?.focus());
    return () => subscription.remove();
  }, [navigator, autoFocusOnVisible]);

  const submit = () => {
    // Spaces around the text don't count: " a " has one character and is ignored, while " ab " has
    // two and is searched.
    if (searchQuery.trim().length < 2) return;
    goToSearchResults?.(searchQuery);
    // The input has blurOnSubmit off, so submitting doesn't close the keyboard. It is closed here,
    // after a search that went through, and stays up when the text was too short.
    Keyboard.dismiss();
  };

  // This return must stay below the hooks, since React needs them to run in the same order in both
  // forms.
  if (onPress) {
    return (
      <Touchable
        accessibilityLabel={placeholderText ?? I18n.t("search")}
        accessibilityRole="search"
        onPress={onPress}
        style={[styles.bar, customStyle]}
      >
        <Image source={Icons.search()} style={styles.icon} />
        <Text numberOfLines={1} style={[styles.text, !searchQuery && styles.placeholder]}>
          {searchQuery || placeholderText}
        </Text>
      </Touchable>
    );
  }
  // With an empty text this is "" and not false, so it is tested with a ternary below instead of
  // being rendered through &&.
  const canCancel = searchQuery && onCancel;
  return (
    <View style={styles.row}>
      <View style={[styles.bar, customStyle, canCancel ? styles.besideCancel : undefined]}>
        <Image source={Icons.search()} style={styles.icon} />
        <TextInput
          ref={input}
          accessibilityLabel={placeholderText ?? I18n.t("search")}
          value={searchQuery}
          placeholder={placeholderText}
          placeholderTextColor={HTColors.fontSecondary}
          onChangeText={(text) => onSearchQueryChange?.(text || undefined)}
          onFocus={onFocus}
          onSubmitEditing={submit}
          blurOnSubmit={false}
          autoCorrect={false}
          returnKeyType="search"
          style={[styles.text, styles.input, { textAlign: I18nManager.isRTL ? "right" : "left" }]}
        />
        {searchQuery && viewClearButton ? (
          <Touchable accessibilityLabel={I18n.t("search_clear")} onPress={() => onSearchQueryChange?.()}>
            <Image source={Icons.closeCircled()} style={styles.icon} />
          </Touchable>
        ) : null}
      </View>
      {canCancel ? (
        <Touchable accessibilityLabel={undefined} onPress={onCancel}>
          <Text style={styles.cancel}>{I18n.t("ht_search_cancel")}</Text>
        </Touchable>
      ) : null}
    </View>
  );
}

/**
 * The radius of 20 is half the height of 40, which makes the ends round. besideCancel is last in
 * the bar's style list, so its 85% width wins over customStyle and leaves the rest of the row to
 * the cancel button.
 */
const styles = StyleSheet.create({
  row: { flexDirection: "row", alignItems: "center", gap: HTSpacing.level4 },
  bar: {
    flexDirection: "row",
    alignItems: "center",
    flexGrow: 1,
    flexShrink: 1,
    gap: HTSpacing.level4,
    height: 40,
    paddingHorizontal: HTSpacing.level6,
    borderRadius: 20,
    backgroundColor: HTColors.searchBackground,
  },
  besideCancel: { flexGrow: 0, width: "85%" },
  icon: { width: 18, height: 18 },
  text: { flex: 1, color: HTColors.fontPrimary, fontSize: HTFontSizes.level7 },
  placeholder: { color: HTColors.fontSecondary },
  input: { height: 40, outlineStyle: "solid", outlineWidth: 0 },
  cancel: { color: HTColors.primary, fontSize: HTFontSizes.level6 },
});
