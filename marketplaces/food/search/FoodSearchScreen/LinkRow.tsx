/*
 * Draws one tappable suggestion that leads to a link, in one of two layouts chosen by its type. A
 * page gets its picture, if it has one, and a text with an optional subtitle, while the rest get a
 * search icon and the text. Texts go through HtmlView, so markup in them is rendered as
 * formatting.
 */
import { View } from "react-native";
import { HtmlView } from "../../../../src/kit/HtmlView";
import { Image } from "../../../../src/kit/Image";
import { Touchable } from "../../../../src/kit/Touchable";
import { StyleSheet } from "../../../../src/theme/StyleSheet";
import { ThemeManager } from "../../../../src/theme/ThemeManager";
import type { SuggestedLink } from "../FoodSuggestion";

function PageText({ text, subtitleText }: SuggestedLink) {
  // Renamed with a capital because JSX takes a lowercase tag for a built-in element, not a
  // component.
  const { foodPinkArrow: Arrow } = ThemeManager.icons;
  return (
    <View style={styles.texts}>
      <HtmlView value={text} stylesheet={{ p: styles.text }} />
      {subtitleText ? (
        <View style={styles.subtitle}>
          <HtmlView value={subtitleText} stylesheet={{ p: styles.subtitleText }} />
          <Arrow />
        </View>
      ) : null}
    </View>
  );
}

/** A text to search for, or a page with its picture. */
export function LinkRow({ link, onPress }: { link: SuggestedLink; onPress: () => void }) {
  // Any type other than "pageSuggestion" falls to the search layout, where a picture or subtitle
  // would be ignored.
  const isPage = link.type === "pageSuggestion";
  return (
    <Touchable accessibilityLabel={undefined} onPress={onPress} style={styles.row}>
      {isPage ? (
        <>
          {link.imageUrl ? <Image source={link.imageUrl} resizeMode="cover" style={styles.picture} /> : null}
          <PageText {...link} />
        </>
      ) : (
        <>
          <View style={styles.iconBox}>
            <Image source={ThemeManager.icons.searchPink()} style={styles.icon} />
          </View>
          <HtmlView value={link.text} stylesheet={{ p: styles.text }} />
        </>
      )}
    </Touchable>
  );
}

/**
 * A single line of 21 with padding of 8 above and below makes 37, so minHeight lifts the row to
 * 44. A picture makes it 56 + 16 = 72.
 */
const styles = StyleSheet.create({
  row: {
    flexDirection: "row",
    alignItems: "center",
    gap: 12,
    minHeight: 44,
    paddingHorizontal: "$edgeSpacing",
    paddingVertical: 8,
  },
  picture: { width: 56, height: 56, borderRadius: 10, backgroundColor: "$foodLightGray" },
  iconBox: { width: 24, alignItems: "center" },
  icon: { width: 18, height: 18 },
  texts: { flex: 1, gap: 2 },
  text: { fontSize: "$appFontBody", lineHeight: 21, color: "$foodChineseBlack" },
  subtitle: { flexDirection: "row", alignItems: "center", gap: 6 },
  subtitleText: { fontSize: 13, color: "$accentColor" },
});
