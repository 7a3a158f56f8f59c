/*
 * Draws one row of the checkout that shows either a written note or the title inviting one, and
 * opens an overlay to write it when pressed. The row keeps no text of its own, so a new note
 * appears only once the parent renders it again with a changed `note`.
 */
import type { StyleProp, ViewStyle } from "react-native";
import { Image, type ImageSource } from "../../../../src/kit/Image";
import { Text } from "../../../../src/kit/Text";
import { Touchable } from "../../../../src/kit/Touchable";
import type { ScreenNavigator } from "../../../../src/navigation/ScreenNavigator";
import { StyleSheet } from "../../../../src/theme/StyleSheet";
import { ThemeManager } from "../../../../src/theme/ThemeManager";

interface FoodCheckoutNoteProps {
  title: string;
  placeholder: string;
  icon: ImageSource;
  navigator: ScreenNavigator;
  /**
   * Undefined and an empty string count alike: the row then shows the title in normal weight with
   * the plus icon.
   */
  note?: string;
  onSubmit: (note: string) => Promise<unknown>;
  disclaimer?: string;
  style?: StyleProp<ViewStyle>;
}

/** A note that goes with the order. A press opens it to write. */
export function FoodCheckoutNote({ icon, navigator, style, ...note }: FoodCheckoutNoteProps) {
  const { foodNoteEdit, plus } = ThemeManager.icons;
  // `note` is here the rest of the props, not the text, so a prop added to the interface reaches
  // the overlay too unless the parameters take it out.
  const open = () => void navigator.showOverlay({ screen: "zarn.FoodCheckoutNoteScreen", passProps: note });
  return (
    <Touchable accessibilityLabel={undefined} onPress={open} style={[styles.row, style]}>
      <Image source={icon} resizeMode="contain" style={styles.icon} />
      <Text numberOfLines={1} style={[styles.text, note.note ? styles.note : null]}>
        {note.note || note.title}
      </Text>
      <Image source={(note.note ? foodNoteEdit : plus)()} resizeMode="contain" style={styles.end} />
    </Touchable>
  );
}

const styles = StyleSheet.create({
  row: {
    flexDirection: "row",
    alignItems: "center",
    gap: 12,
    minHeight: 52,
    paddingHorizontal: "$edgeSpacing",
  },
  icon: { width: 24, height: 24 },
  text: { flex: 1, fontSize: 15, color: "$foodChineseBlack" },
  note: { fontWeight: "bold" },
  end: { width: 18, height: 18 },
});
