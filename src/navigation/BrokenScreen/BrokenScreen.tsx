/*
 * Shows an empty view with a retry button in place of a failed screen, and adds its own back
 * button where the header type puts no buttons in the top bar. That button tries the navigator's
 * closing operations in turn until one succeeds.
 */
import { View } from "react-native";
import { I18n } from "../../i18n/I18n";
import { Button } from "../../kit/Button";
import { EmptyView } from "../../kit/EmptyView";
import { StyleSheet } from "../../theme/StyleSheet";
import { type HeaderType, HeaderTypes } from "../HeaderTypes";
import type { ScreenNavigator } from "../ScreenNavigator";

interface Props {
  navigator: ScreenNavigator;
  onRetry: () => void;
}

const barsWithoutWayBack: readonly HeaderType[] = [HeaderTypes.NONE, HeaderTypes.EMPTY];

/** Whichever way the screen was opened, one of these closes it. */
async function leave({ pop, dismissModal, dismissOverlay }: ScreenNavigator): Promise<void> {
  // A close that rejects counts as undefined and the next one is tried. If `pop` rejects and
  // `dismissModal` resolves to an id, `dismissOverlay` is not called.
  for (const close of [pop, dismissModal, dismissOverlay]) {
    if (await close().catch(() => undefined)) return;
  }
}

/** Stands for a screen that broke. */
export function BrokenScreen({ navigator, onRetry }: Props) {
  // A pushed screen with the header "none" gets the button; one with "close" does not, nor does a
  // tab screen.
  const needsWayBack = !navigator.isTabScreen() && barsWithoutWayBack.includes(navigator.screenHeader());
  return (
    <View style={styles.screen}>
      <EmptyView buttonAction={onRetry} />
      {needsWayBack && (
        <Button title={I18n.t("back")} onPress={() => void leave(navigator)} style={styles.back} />
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  screen: { flex: 1, backgroundColor: "$whiteColor" },
  back: { alignSelf: "center", marginBottom: "$safeAreaBottomSpacing + 24" },
});
