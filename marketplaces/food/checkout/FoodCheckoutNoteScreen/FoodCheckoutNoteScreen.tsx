import { TextSheet } from "../../../../src/kit/TextSheet";
import type { ScreenProps } from "../../../../src/navigation/screens";
import { StyleSheet } from "../../../../src/theme/StyleSheet";

export interface FoodCheckoutNoteScreenProps extends ScreenProps {
  title: string;
  placeholder: string;
  note?: string;
  /** Tells the customer of a failure itself. */
  onSubmit: (note: string) => Promise<unknown>;
  /** What becomes of the note, or doesn't. */
  disclaimer?: string;
}

/** Writes a note to the rider or the restaurant. */
export const FoodCheckoutNoteScreen = ({ note, onSubmit, ...rest }: FoodCheckoutNoteScreenProps) => (
  <TextSheet
    {...rest}
    text={note}
    maxLength={500}
    isFading
    animationDuration={350}
    onSubmit={(text) => onSubmit(text.trim())}
    emptyAreaStyle={styles.backdrop}
  />
);

const styles = StyleSheet.create({ backdrop: { backgroundColor: "rgba(0, 0, 0, 0.7)" } });
