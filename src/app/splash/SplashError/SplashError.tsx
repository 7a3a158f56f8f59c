/*
 * Fills the page when the start has failed, with a retry button and, under it, a button of the
 * switcher. The text comes from the store, where the failed request left its message, with the
 * empty view's own text as the fallback. Retrying is left to the caller through `onRetry`; nothing
 * here changes the state.
 */
import { ScrollView } from "react-native";
import { typeData, ZarnEmptyView } from "../../../kit/EmptyView";
import { ScreenView } from "../../../kit/ScreenView";
import { useAppSelector } from "../../../store/AppHooks";
import { MoveToZarnButton } from "../../../switcher/MoveToZarnButton";
import { StyleSheet } from "../../../theme/StyleSheet";

interface Props {
  /**
   * Must match whether the caller draws the switcher on top: true leaves room for a header, false
   * only for the status bar.
   */
  isBelowSwitcher: boolean;
  onRetry: () => void;
}

/** In the main shop's look everywhere: not every marketplace has one of its own. */
export function SplashError({ isBelowSwitcher, onRetry }: Props) {
  // The message goes in after the spread of `failure`, so it wins; `||` lets an empty one fall
  // back too.
  const message = useAppSelector(({ whoami }) => whoami.message);
  const failure = typeData();
  return (
    <ScreenView offsetHeader={isBelowSwitcher ? "header" : "statusbar"}>
      <ScrollView contentContainerStyle={styles.failure}>
        <ZarnEmptyView {...failure} message={message || failure.message} buttonAction={onRetry} />
      </ScrollView>
      <MoveToZarnButton style={styles.move} />
    </ScreenView>
  );
}

/**
 * `flexGrow` centres a short failure in the full height and still lets a long one scroll.
 */
const styles = StyleSheet.create({
  failure: { flexGrow: 1, alignItems: "center", justifyContent: "center" },
  move: { alignSelf: "center", marginTop: 12, marginBottom: "$safeAreaBottomSpacing + 24" },
});
