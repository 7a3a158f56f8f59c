import { I18n } from "../../../../src/i18n/I18n";
import { TextSheet } from "../../../../src/kit/TextSheet";
import type { ScreenProps } from "../../../../src/navigation/screens";

export interface InstantCartNoteScreenProps extends ScreenProps {
  /** What was written before. */
  note?: string;
  onSubmit: (note: string) => void;
}

/** Writes to the rider, who gets it as it was typed. */
export const InstantCartNoteScreen = ({ navigator, note, onSubmit }: InstantCartNoteScreenProps) => (
  <TextSheet
    navigator={navigator}
    title={I18n.t("instant_delivery_instructions")}
    placeholder={I18n.t("instant_delivery_instructions_placeholder")}
    text={note}
    onSubmit={async (text) => onSubmit(text)}
  />
);
