/*
 * Draws a sideways scrolling row of bank logos as tabs. The parent owns the selected index; a
 * press reports the index of the pressed tab, and the mark moves when the parent passes it back.
 */
import { ScrollView } from "react-native";
import { Image } from "../../kit/Image";
import { Touchable } from "../../kit/Touchable";
import { StyleSheet } from "../../theme/StyleSheet";
import type { BankEmiPlanGroup } from "../BankEmiPlan";

interface Props {
  /**
   * Names serve as React keys, so two banks in a list must not share one.
   */
  banks: readonly BankEmiPlanGroup[];
  /**
   * Position in banks, counted from 0. An index outside the list marks no tab.
   */
  selected: number;
  onSelect: (index: number) => void;
}

export const BankTabs = ({ banks, selected, onSelect }: Props) => (
  <ScrollView horizontal showsHorizontalScrollIndicator={false} contentContainerStyle={styles.tabs}>
    {banks.map(({ bankName, bankLogo }, index) => (
      <Touchable
        key={bankName}
        accessibilityRole="tab"
        accessibilityLabel={bankName}
        aria-selected={index === selected}
        onPress={() => onSelect(index)}
        style={[styles.tab, index === selected && styles.selected]}
      >
        <Image source={bankLogo} resizeMode="contain" style={styles.logo} />
      </Touchable>
    ))}
  </ScrollView>
);

/**
 * Growing tabs fill the width when there are few; with many, the row scrolls.
 */
const styles = StyleSheet.create({
  tabs: { flexGrow: 1, paddingHorizontal: "$edgeSpacing" },
  tab: { flexGrow: 1, alignItems: "center", padding: 10, borderBottomWidth: 2, borderColor: "$zarnGrey4" },
  selected: { borderColor: "$accentColor" },
  logo: { width: 98, height: 43 },
});
