/*
 * Shows the versions of a product as columns that scroll sideways within a sheet that scrolls up
 * and down. The title and the types come from versionGuide, and Column draws one version with its
 * options. Once the screen is mounted it reports through trackingCb.
 */
import { useEffect } from "react";
import { ScrollView, View } from "react-native";
import { Image } from "../../kit/Image";
import { Overlay } from "../../kit/Overlay";
import { Text } from "../../kit/Text";
import type { ScreenProps } from "../../navigation/screens";
import { StyleSheet } from "../../theme/StyleSheet";
import { ThemeManager } from "../../theme/ThemeManager";
import { present } from "../../utils/present";
import type { VersionGuide } from "../ProductDetailData";

export interface VersionGuideScreenProps extends ScreenProps {
  /**
   * May be missing: the sheet then opens without a title or columns, as present turns an absent
   * list into an empty one.
   */
  versionGuide?: VersionGuide;
  /** Reports that the guide is seen. */
  trackingCb?: () => void;
}

/**
 * The type of one entry of the guide's optional types list, derived so that it follows
 * VersionGuide when that changes.
 */
type Version = NonNullable<VersionGuide["types"]>[number];

/** The versions of a product side by side. */
export function VersionGuideScreen({ navigator, versionGuide, trackingCb }: VersionGuideScreenProps) {
  // Runs after mounting and again whenever trackingCb is another function, so the caller must keep
  // the same one to report once. It should return nothing, since React takes a function returned
  // here for the effect's clean-up.
  useEffect(() => trackingCb?.(), [trackingCb]);
  const { title, types } = versionGuide ?? {};
  return (
    <Overlay
      scrollsItself
      navigator={navigator}
      accessibilityLabel={title}
      contentContainerStyle={styles.sheet}
    >
      {() => (
        <ScrollView>
          <Text allowFontScaling accessibilityRole="header" style={styles.title}>
            {title}
          </Text>
          <View style={styles.divider} />
          <ScrollView horizontal showsHorizontalScrollIndicator contentContainerStyle={styles.columns}>
            {present(types).map((version, index) => (
              <Column key={`${version.name}-${index}`} version={version} isFirst={index === 0} />
            ))}
          </ScrollView>
        </ScrollView>
      )}
    </Overlay>
  );
}

/**
 * One version: its name, a divider, then a cell for each option with the value below the
 * attribute's name. Every column but the first has a line at its start, so that lines stand only
 * between columns. Cells are keyed by index, as two options may share a name.
 */
const Column = ({ version, isFirst }: { version: Version; isFirst: boolean }) => (
  <View style={[styles.column, !isFirst && styles.ruledColumn]}>
    <Text allowFontScaling accessibilityRole="header" style={styles.version}>
      {version.name}
    </Text>
    <View style={styles.divider} />
    <View style={styles.cells}>
      {present(version.options).map(({ icon, name, value }, index) => (
        <View key={index} style={styles.cell}>
          <View style={styles.attribute}>
            {icon ? <Image source={icon} resizeMode="contain" style={styles.icon} /> : null}
            <Text allowFontScaling style={styles.name}>
              {name}
            </Text>
          </View>
          <Text allowFontScaling style={styles.value}>
            {value}
          </Text>
        </View>
      ))}
    </View>
  </View>
);

/**
 * Fetched once as the module loads, because it is spread into several styles below; the bottom
 * padding, by contrast, is given as a function.
 */
const semibold = ThemeManager.styles.semiboldTextStyle();

/**
 * The value's paddingStart of 28 is the icon's width of 20 plus the gap of 8, which sets it under
 * the name beside an icon. Change the three together.
 */
const styles = StyleSheet.create({
  sheet: {
    maxHeight: "0.85 * $screenHeight",
    // An inset of 0 falls back to 30; any other inset replaces it.
    paddingBottom: () => ThemeManager.metrics.safeAreaBottomSpacing() || 30,
  },
  title: { ...semibold, padding: "$edgeSpacing", fontSize: 18 },
  divider: { height: 1, backgroundColor: "$borderColor" },
  columns: { padding: "$edgeSpacing", gap: 16 },
  column: { minWidth: 150, maxWidth: 220 },
  ruledColumn: { paddingStart: 16, borderStartWidth: 1, borderColor: "$borderColor" },
  version: { ...semibold, paddingBottom: 12, fontSize: 16 },
  cells: { paddingVertical: 8 },
  cell: { gap: 4, paddingVertical: 8, paddingEnd: 20 },
  attribute: { flexDirection: "row", alignItems: "center", gap: 8 },
  icon: { width: 20, height: 20 },
  name: { ...semibold, flexShrink: 1, fontSize: 14 },
  value: { paddingStart: 28, fontSize: 14 },
});
