/*
 * Lays out the order tracking screen as a single list, with the order passed as children in the
 * header and the server's CMS modules as rows below it. Empty module records are dropped before
 * they become rows. Each row hands its module the shared page context and whether the screen is on
 * view, and registers it with the visibility handler that the list also reports to.
 */
import { type ReactNode, useState } from "react";
import { View } from "react-native";
import type { CmsModuleItem } from "../../../../src/cms/CmsPage";
import { Module } from "../../../../src/cms/Module";
import { useVisibility } from "../../../../src/cms/useVisibility";
import { FlatList } from "../../../../src/kit/FlatList";
import type { ScreenNavigator } from "../../../../src/navigation/ScreenNavigator";
import { useVisibleEffect } from "../../../../src/navigation/useVisibleEffect";
import { StyleSheet } from "../../../../src/theme/StyleSheet";
import { present } from "../../../../src/utils/present";
import { useSameEntries } from "../../../../src/utils/useSameEntries";

interface Props {
  navigator: ScreenNavigator;
  modules?: readonly CmsModuleItem[];
  /** All about the order. */
  children: ReactNode;
}

const canonicalUrl = "/order-tracking";
const parentContext = { canonicalUrl, plx: "page_order_tracking", pageName: "page_order_tracking" };

/**
 * The key rests on position alone, so the module at index 2 stays "module 2" when a fresh answer
 * arrives. The list and referenceOf both take it from here, which keeps a row's name the same in
 * both.
 */
const keyOf = (_item: unknown, index: number) => `module ${index}`;

/** The order, and beneath it what the server has to say to whoever waits. */
export function TrackingPage({ navigator, modules, children }: Props) {
  const { handler, referenceOf } = useVisibility();
  const [isActiveScreen, setActiveScreen] = useState(false);
  // The cleanup sets the flag back to false, so modules are told both when the screen comes into
  // view and when that ends.
  useVisibleEffect(() => {
    setActiveScreen(true);
    return () => setActiveScreen(false);
  }, []);
  // Each answer brings them again, and what a row has fetched hangs on its record.
  const rows = useSameEntries(present(modules).filter((item) => Object.keys(item).length > 0));
  return (
    <FlatList
      data={rows}
      keyExtractor={keyOf}
      offsetHeader="none"
      bounces={false}
      ListHeaderComponent={<View>{children}</View>}
      viewabilityConfigCallbackPairs={handler.viewabilityConfigCallbackPairs}
      renderItem={({ item, index }) => (
        <View style={styles.row}>
          <Module
            ref={referenceOf(keyOf(item, index))}
            {...{ item, index, navigator, canonicalUrl, parentContext, isActiveScreen }}
          />
        </View>
      )}
      style={styles.page}
      contentContainerStyle={styles.content}
    />
  );
}

const styles = StyleSheet.create({
  page: { backgroundColor: "$instantScreensBGColor" },
  content: { paddingBottom: "$safeAreaBottomSpacing + 16" },
  row: { backgroundColor: "$whiteColor" },
});
