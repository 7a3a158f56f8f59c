/*
 * Shows the orders a listing can have as radio rows in a sheet, and hands the pressed one to the
 * caller. A press goes through choose, which records the choice for analytics, passes the
 * attribute on and then closes the sheet. Nothing is fetched or sorted here: the mark on a row
 * comes from isSelected in the props, and applying the order is up to onApplySort.
 */
import { useRef } from "react";
import { ScrollView, View } from "react-native";
import { AnalyticsZAT } from "../../../../src/analytics/AnalyticsZAT";
import { I18n } from "../../../../src/i18n/I18n";
import { Overlay, type OverlayHandle } from "../../../../src/kit/Overlay";
import { RadioRow } from "../../../../src/kit/RadioRow";
import { Text } from "../../../../src/kit/Text";
import type { ScreenProps } from "../../../../src/navigation/screens";
import { StyleSheet } from "../../../../src/theme/StyleSheet";
import { present } from "../../../../src/utils/present";
import type { InstantSortAttribute } from "../../listing/InstantListing";

export interface InstantSortScreenProps extends ScreenProps {
  sortAttributes: readonly InstantSortAttribute[];
  onApplySort: (attribute: InstantSortAttribute) => void;
}

/** In which order a listing shows its products. */
export function InstantSortScreen({ navigator, sortAttributes, onApplySort }: InstantSortScreenProps) {
  const sheet = useRef<OverlayHandle>(null);
  // A ref takes its new value at once, without a render, so a second press while the sheet is
  // closing already finds it set. It is not reset, which allows one choice for as long as the
  // screen is mounted.
  const isChosen = useRef(false);
  const choose = (attribute: InstantSortAttribute) => {
    // The sheet takes a moment to leave.
    if (isChosen.current) return;
    isChosen.current = true;
    const { by, dir } = attribute;
    // Absent or empty parts are filled in for analytics alone: { title: "All" } is tracked as
    // "popularity-desc", while onApplySort still gets the attribute as it came.
    AnalyticsZAT.track("sort_applied", { sv: `${by || "popularity"}-${dir || "desc"}` });
    onApplySort(attribute);
    sheet.current?.close();
  };
  const title = I18n.t("instant_sort_by");
  return (
    <Overlay
      scrollsItself
      ref={sheet}
      navigator={navigator}
      accessibilityLabel={title}
      contentContainerStyle={styles.sheet}
    >
      {() => (
        <>
          <Text allowFontScaling accessibilityRole="header" style={styles.title}>
            {title}
          </Text>
          <ScrollView bounces={false} showsVerticalScrollIndicator={false} style={styles.list}>
            <View accessibilityRole="radiogroup" accessibilityLabel={title}>
              {present(sortAttributes)
                .filter((attribute) => attribute.title)
                .map((attribute, index) => (
                  <RadioRow
                    key={index}
                    isMarkLast
                    title={attribute.title}
                    titleStyle={styles.option}
                    isSelected={attribute.isSelected === true}
                    onPress={() => choose(attribute)}
                  />
                ))}
            </View>
          </ScrollView>
        </>
      )}
    </Overlay>
  );
}

/**
 * The list may shrink but not grow: a short one keeps its own height, and a long one scrolls
 * within the sheet's limit of 90% of the screen.
 */
const styles = StyleSheet.create({
  sheet: {
    maxHeight: "$screenHeight * 0.9",
    paddingTop: 24,
    paddingHorizontal: "$edgeSpacing",
    paddingBottom: "$safeAreaBottomSpacing + 12",
  },
  title: { marginBottom: 8, fontSize: "$instantHeading", fontWeight: "bold", color: "$instantCTAColor" },
  list: { flexGrow: 0, flexShrink: 1 },
  option: { fontSize: 16 },
});
