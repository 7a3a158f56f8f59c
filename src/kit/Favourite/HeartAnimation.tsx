import { StyleSheet } from "../../theme/StyleSheet";
import { ThemeManager } from "../../theme/ThemeManager";
import { ProgressAnimation } from "../ProgressAnimation";

interface Props {
  isHeld: boolean;
  onShown: () => void;
}

/** A heart that fills when its product is saved, and empties when it is taken out. */
export const HeartAnimation = ({ isHeld, onShown }: Props) => (
  <ProgressAnimation
    source={ThemeManager.icons.favouriteAnimation()}
    progress={isHeld ? 1 : 0}
    onShown={onShown}
    style={styles.heart}
  />
);

const styles = StyleSheet.create({ heart: { position: "absolute", width: 30, height: 30 } });
