/*
 * Wraps a component in a white, raised panel and passes its props on unchanged, so the result is
 * used just like the component itself.
 */
import type { ComponentType } from "react";
import { View } from "react-native";
import { StyleSheet } from "../../../../src/theme/StyleSheet";
import { HTColors, HTSpacing } from "../../theme/tokens";

/** Makes a component a panel at the foot of the screen. */
export const htstickyFooterHOC =
  <Props extends object>(Content: ComponentType<Props>) =>
  (props: Props) => (
    <View style={styles.panel}>
      <Content {...props} />
    </View>
  );

/**
 * The automatic top margin pushes the panel down only within a column that has room to spare. The
 * bottom padding adds the safe area, which keeps the content clear of the system's bar.
 */
const styles = StyleSheet.create({
  panel: {
    marginTop: "auto",
    padding: HTSpacing.level8,
    paddingBottom: `${HTSpacing.level8} + $safeAreaBottomSpacing`,
    borderTopStartRadius: HTSpacing.level8,
    borderTopEndRadius: HTSpacing.level8,
    backgroundColor: HTColors.white,
    elevation: 10,
    shadowColor: HTColors.black,
    shadowOffset: { width: 0, height: -2 },
    shadowOpacity: 0.08,
    shadowRadius: 12,
  },
});
