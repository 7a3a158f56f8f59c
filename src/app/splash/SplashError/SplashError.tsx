import { EmptyView } from "../../../kit/EmptyView";
import { ScreenView } from "../../../kit/ScreenView";
import { useAppSelector } from "../../../store/AppHooks";
import { MoveToZarnButton } from "../../../switcher/MoveToZarnButton";
import { StyleSheet } from "../../../theme/StyleSheet";

interface Props {
  isBelowSwitcher: boolean;
  onRetry: () => void;
}

export function SplashError({ isBelowSwitcher, onRetry }: Props) {
  const message = useAppSelector(({ whoami }) => whoami.message);
  return (
    <ScreenView offsetHeader={isBelowSwitcher ? "header" : "statusbar"}>
      <EmptyView message={message} buttonAction={onRetry} />
      <MoveToZarnButton style={styles.move} />
    </ScreenView>
  );
}

const styles = StyleSheet.create({
  move: { alignSelf: "center", marginTop: 12, marginBottom: "$safeAreaBottomSpacing + 24" },
});
