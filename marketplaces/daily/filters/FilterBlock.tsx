/*
 * Draws one filter that folds: a head with title and icon, and under it the control passed as
 * children while it is open. It keeps no state of its own; the caller sets isOpen and answers
 * onToggle, and so can fold one block when another opens. Folded, the head also shows the
 * selection; open, a button for clearing appears instead.
 */
import type { ReactNode } from "react";
import { View } from "react-native";
import { I18n } from "../../../src/i18n/I18n";
import { Button } from "../../../src/kit/Button";
import { Image } from "../../../src/kit/Image";
import { Text } from "../../../src/kit/Text";
import { Touchable } from "../../../src/kit/Touchable";
import { StyleSheet } from "../../../src/theme/StyleSheet";
import { ThemeManager } from "../../../src/theme/ThemeManager";

interface Props {
  title: string | undefined;
  /** What is chosen, while it is folded up. */
  selection: string | undefined;
  isOpen: boolean;
  onToggle: () => void;
  /**
   * Comes from the clear button alone, which lies outside the head's Touchable, so clearing
   * doesn't fold the block as well.
   */
  onClear: () => void;
  /**
   * Not rendered while folded, so anything a control keeps in its own state is gone when the block
   * opens again.
   */
  children: ReactNode;
}

/** One of the filters, of which a single one is open at a time. */
export function FilterBlock({ title, selection, isOpen, onToggle, onClear, children }: Props) {
  const { minus, plus } = ThemeManager.icons;
  return (
    <View style={styles.block}>
      <View style={styles.row}>
        <Touchable
          accessibilityLabel={undefined}
          accessibilityState={{ expanded: isOpen }}
          onPress={onToggle}
          style={styles.head}
        >
          <View style={[styles.texts, isOpen && styles.besideClear]}>
            <Text allowFontScaling style={styles.title}>
              {title}
            </Text>
            {!isOpen && selection ? (
              <Text allowFontScaling style={styles.selection}>
                {selection}
              </Text>
            ) : null}
          </View>
          <Image source={isOpen ? minus() : plus()} style={styles.icon} />
        </Touchable>
        {isOpen ? (
          <Button
            title={I18n.t("clear")}
            onPress={onClear}
            style={styles.clear}
            textStyle={styles.clearText}
          />
        ) : null}
      </View>
      {isOpen ? <View style={styles.control}>{children}</View> : null}
    </View>
  );
}

/**
 * The clear button lies over the head and takes no room in it, so besideClear holds the texts back
 * by 52 times the text scale, which is 78 at a scale of 1.5. Its end of 28 is the icon's 16 plus
 * the gap of 12; if either changes, this has to follow.
 */
const styles = StyleSheet.create({
  block: { marginHorizontal: "$edgeSpacing", borderBottomWidth: 1, borderColor: "$borderColor" },
  row: { minHeight: 52 },
  head: { flexDirection: "row", alignItems: "center", gap: 12, minHeight: 52, paddingVertical: 8 },
  texts: { flex: 1, gap: 2 },
  besideClear: { paddingEnd: "52 * $textScale" },
  title: { fontSize: 15, fontWeight: "bold" },
  selection: { fontSize: 13, color: "$groceryShuttleGray" },
  icon: { width: 16, height: 16 },
  // Beside the row's own press, before its icon.
  clear: { position: "absolute", end: 28, top: 0, bottom: 0 },
  clearText: { textDecorationLine: "underline" },
  control: { paddingBottom: 16 },
});
