import { EmptyView } from "../../../kit/EmptyView";
import { ScreenView } from "../../../kit/ScreenView";
import { useAppSelector } from "../../../store/AppHooks";
import { MoveToZarnButton } from "../../../switcher/MoveToZarnButton";
import { styles } from "./styles";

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
