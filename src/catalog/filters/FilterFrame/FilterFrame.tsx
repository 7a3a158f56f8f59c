/*
 * Puts a title, a filter's own content and an apply button together, and shows them as a full
 * screen or as a sheet. The content keeps the customer's choice; the frame learns of it by calling
 * getSearch when the button is pressed. That search goes to apply from useApplyFilter, which also
 * tells the button when it is loading. Both forms draw the same content, so a filter needn't know
 * which one it is in.
 */
import type { ReactNode } from "react";
import { View } from "react-native";
import { I18n } from "../../../i18n/I18n";
import { Overlay } from "../../../kit/Overlay";
import { PrimaryButton } from "../../../kit/PrimaryButton";
import { ScreenView } from "../../../kit/ScreenView";
import { Text } from "../../../kit/Text";
import type { ScreenNavigator } from "../../../navigation/ScreenNavigator";
import { StyleSheet } from "../../../theme/StyleSheet";
import { ThemeManager } from "../../../theme/ThemeManager";
import type { CatalogSearchQuery } from "../../CatalogPageData";
import type { FilterDetailProps } from "../FilterDetailProps";
import { useApplyFilter } from "../useApplyFilter";

interface Props extends Pick<FilterDetailProps, "onApplyFilter" | "isOverlay" | "filterName"> {
  navigator: ScreenNavigator;
  /** The search with the customer's choice in it. */
  getSearch: () => CatalogSearchQuery;
  /** Off while the choice can't be applied. */
  isReady?: boolean;
  /** How much of the screen the sheet may take. */
  sheetShare?: number;
  children: ReactNode;
}

/** One filter and its apply button, on a screen of their own or in a sheet. */
export function FilterFrame(props: Props) {
  // Without isReady the button can be pressed; a filter that needs a complete choice has to pass
  // false itself.
  const { navigator, isOverlay, filterName, getSearch, isReady = true, sheetShare = 0.9, children } = props;
  // Called ahead of the choice between screen and sheet, since hooks must run in the same order on
  // every render. The overlay ref is attached only in the sheet.
  const { apply, isLoading, overlay } = useApplyFilter(props);
  // Built once for both forms. The search is not worked out here but on the press, so drawing the
  // frame never calls getSearch.
  const content = (
    <>
      {filterName ? (
        <Text allowFontScaling accessibilityRole="header" style={styles.title}>
          {filterName}
        </Text>
      ) : null}
      {children}
      <PrimaryButton
        title={I18n.t("apply")}
        disabled={!isReady}
        isLoading={isLoading}
        onPress={() => void apply(getSearch())}
        style={styles.apply}
      />
    </>
  );
  // A missing isOverlay also means a full screen.
  if (!isOverlay) {
    return (
      <ScreenView isKeyboardAware>
        <View style={styles.screen}>{content}</View>
      </ScreenView>
    );
  }
  // The sheet grows with its content up to a limit: with the usual share of 0.9, a screen 800 high
  // allows 720.
  return (
    <Overlay
      scrollsItself
      ref={overlay}
      navigator={navigator}
      accessibilityLabel={filterName}
      shouldHandleKeyboard
      contentContainerStyle={[styles.sheet, { maxHeight: sheetShare * ThemeManager.metrics.screenHeight() }]}
    >
      {() => content}
    </Overlay>
  );
}

const styles = StyleSheet.create({
  screen: { flex: 1, padding: "$edgeSpacing" },
  sheet: { padding: "$edgeSpacing", paddingTop: 24, borderTopStartRadius: 20, borderTopEndRadius: 20 },
  title: { marginBottom: 16, fontSize: "$appFontTitleSmall", fontWeight: "bold" },
  apply: { marginTop: 16, marginBottom: "$safeAreaBottomSpacing" },
});
