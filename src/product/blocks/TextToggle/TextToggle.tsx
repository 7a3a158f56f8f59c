/*
 * Shows a product title cut to two lines and lets a press unfold it if something was cut. The
 * title is laid out twice, once visibly and once as an invisible copy that is never cut, and the
 * two measured heights decide whether it is long. Only a long title can be pressed, has an arrow
 * and tells accessibility tools that it expands.
 */
import { useState } from "react";
import { View } from "react-native";
import { Image } from "../../../kit/Image";
import { Text } from "../../../kit/Text";
import { Touchable } from "../../../kit/Touchable";
import { StyleSheet } from "../../../theme/StyleSheet";
import { ThemeManager } from "../../../theme/ThemeManager";

export interface TextToggleProps {
  product_title?: string;
}

const foldedLines = 2;

/** The product's title, which unfolds when it is long. */
export const TextToggle = ({ product_title: title }: TextToggleProps) => <Title key={title} title={title} />;

/**
 * TextToggle uses the title as the key, so a new title mounts a new instance, folded and with both
 * heights at 0. Otherwise the heights of the old title would be compared with those of the new
 * one.
 */
function Title({ title }: { title?: string }) {
  const [isFolded, setFolded] = useState(true);
  // Recorded only while folded. If the unfolded height were stored too, it would equal the whole
  // height, isLong would turn false, and the arrow and the way to fold again would vanish.
  const [foldedHeight, setFoldedHeight] = useState(0);
  const [wholeHeight, setWholeHeight] = useState(0);
  // A height of 0 means that the text has not been laid out yet. At a line height of 20 the folded
  // text measures 40: three lines give 60 > 41, which is long, while two give 40 > 41, which is
  // not. The extra 1 absorbs small differences in rounding.
  const isLong = foldedHeight > 0 && wholeHeight > foldedHeight + 1;
  const { upArrow, downArrow } = ThemeManager.icons;
  return (
    <View accessibilityRole="header">
      <Touchable
        accessibilityLabel={undefined}
        accessibilityRole={isLong ? "button" : undefined}
        accessibilityState={isLong ? { expanded: !isFolded } : undefined}
        activeOpacity={0.9}
        disabled={!isLong}
        onPress={() => setFolded(!isFolded)}
        style={styles.block}
      >
        <View style={styles.box}>
          <Text
            allowFontScaling
            selectable
            numberOfLines={isFolded ? foldedLines : undefined}
            onLayout={({ nativeEvent }) => isFolded && setFoldedHeight(nativeEvent.layout.height)}
            style={styles.title}
          >
            {title}
          </Text>
          {/* Never cut: its height says how long the title is. */}
          <View aria-hidden pointerEvents="none" style={styles.measure}>
            <Text
              allowFontScaling
              onLayout={({ nativeEvent }) => setWholeHeight(nativeEvent.layout.height)}
              style={styles.title}
            >
              {title}
            </Text>
          </View>
        </View>
        {isLong ? (
          <View style={styles.arrowPlace}>
            <Image source={isFolded ? downArrow() : upArrow()} style={styles.arrow} />
          </View>
        ) : null}
      </Touchable>
    </View>
  );
}

/**
 * `measure` is absolute, so the uncut copy adds no height to the box. It spans the same width and
 * uses the same `title` style as the visible text; the comparison of heights holds only while both
 * break their lines alike.
 */
const styles = StyleSheet.create({
  block: { flexDirection: "row", alignItems: "flex-end" },
  box: { width: "$screenWidth - 57" },
  title: { fontSize: "$increasedLargeFont", lineHeight: 20, fontWeight: "normal" },
  measure: { position: "absolute", top: 0, start: 0, end: 0, opacity: 0 },
  arrowPlace: { width: 25, height: 20, alignItems: "center", justifyContent: "center" },
  arrow: { width: 14, height: 14 },
});
