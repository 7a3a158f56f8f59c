/*
 * Draws one line of a refund: a title, a value with an optional picture, and an explanation
 * beneath. Only a line with both title and description gets a pressable title, which flips the
 * collapsed state that the Collapsible reads. The measured width of the title decides where the
 * explanation's pointer sits.
 */
import { useState } from "react";
import { View } from "react-native";
import { Collapsible } from "../../../../src/kit/Collapsible";
import { HtmlView } from "../../../../src/kit/HtmlView";
import { Image } from "../../../../src/kit/Image";
import { Text } from "../../../../src/kit/Text";
import { Touchable } from "../../../../src/kit/Touchable";
import { StyleSheet } from "../../../../src/theme/StyleSheet";
import { ThemeManager } from "../../../../src/theme/ThemeManager";
import type { InstantRefundInfoLine } from "../InstantRefundInfoData";

/** A fact about a refund, which may have an explanation that folds open beneath it. */
export function InstantRefundInfoLineEntry(line: InstantRefundInfoLine) {
  // Without copiable the value can't be selected, as it falls back to false.
  const { title, value, iconLink, copiable = false, description } = line;
  // Each entry has its own state, so opening one line leaves the others as they are.
  const [isCollapsed, setCollapsed] = useState(true);
  // Zero until the first layout reports. The pointer starts at this width plus 4, which is the gap
  // between title and icon: a title 60 wide puts it at 64, right under the icon.
  const [titleWidth, setTitleWidth] = useState(0);
  const { instantInfoBlack, instantCloseTooltip } = ThemeManager.icons;
  // Shared by the pressable and the plain title below, so the look is the same in both.
  const name = (
    <Text
      allowFontScaling
      onLayout={({ nativeEvent }) => setTitleWidth(nativeEvent.layout.width)}
      style={styles.titleText}
    >
      {title}
    </Text>
  );
  // The row leaves out whichever half has nothing to show. A picture alone is enough for the value
  // half.
  return (
    <View>
      <View style={styles.row}>
        {title && description ? (
          <Touchable
            accessibilityLabel={undefined}
            accessibilityState={{ expanded: !isCollapsed }}
            onPress={() => setCollapsed(!isCollapsed)}
            style={styles.title}
          >
            {name}
            <Image source={(isCollapsed ? instantInfoBlack : instantCloseTooltip)()} style={styles.info} />
          </Touchable>
        ) : null}
        {title && !description ? <View style={styles.title}>{name}</View> : null}
        {value || iconLink ? (
          <View style={styles.value}>
            {iconLink ? (
              <Image source={{ uri: iconLink }} resizeMode="contain" style={styles.picture} />
            ) : null}
            <HtmlView
              value={value}
              stylesheet={{ p: styles.text }}
              nodeComponentProps={{ selectable: copiable }}
            />
          </View>
        ) : null}
      </View>
      {description ? (
        <Collapsible isCollapsed={isCollapsed}>
          <View style={[styles.pointer, { marginStart: titleWidth + 4 }]} />
          <Text allowFontScaling style={styles.description}>
            {description}
          </Text>
        </Collapsible>
      ) : null}
    </View>
  );
}

/**
 * The pointer is a 16 by 16 square turned by 45 degrees. Its bottom margin of -12 pulls the
 * description up over its lower part, and as both have the same background, only the upper corner
 * stands out.
 */
const styles = StyleSheet.create({
  /** Large letters put the value on a line of its own. */
  row: { flexDirection: "row", flexWrap: "wrap", alignItems: "center" },
  title: { flexDirection: "row", alignItems: "center", gap: 4, minWidth: 125, marginEnd: 24 },
  titleText: { fontSize: 15, color: "$steelColor" },
  info: { width: 16, height: 16, tintColor: "$steelColor" },
  value: {
    flexGrow: 1,
    flexShrink: 1,
    flexBasis: "110 * $textScale",
    flexDirection: "row",
    flexWrap: "wrap",
    alignItems: "center",
    gap: 8,
  },
  picture: { width: 32, height: 20 },
  text: { fontSize: 16, color: "#252834" },
  pointer: {
    width: 16,
    height: 16,
    marginTop: 10,
    marginBottom: -12,
    backgroundColor: "$instantFadedBlueColor",
    transform: [{ rotate: "45deg" }],
  },
  description: {
    overflow: "hidden",
    padding: 12,
    borderRadius: 8,
    fontSize: 14,
    lineHeight: 20,
    color: "$instantCTAColor",
    backgroundColor: "$instantFadedBlueColor",
  },
});
