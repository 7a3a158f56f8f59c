/*
 * Draws the profile's plain text button; the caller's `style` comes last and wins.
 */
import { Button } from "../../kit/Button";
import { styles } from "./styles";

export const TextButton = ({ style, ...rest }: { title: string; onPress: () => void; style?: object }) => (
  <Button {...rest} style={[styles.button, style]} textStyle={styles.buttonText} />
);
