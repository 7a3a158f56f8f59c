/*
 * Shows the row in the gallery in its two states, without a note and with one, so that both the
 * prompt and the written text can be looked at.
 */
import type { Story } from "../../kit/gallery";
import { ThemeManager } from "../../theme/ThemeManager";
import { NoteRow } from "./NoteRow";

const press = () => undefined;
const icon = () => ThemeManager.icons.foodNoteRider();

export default {
  title: "NoteRow",
  isWide: true,
  states: [
    {
      name: "Without a note",
      render: () => <NoteRow title="A note for the rider" icon={icon()} onPress={press} />,
    },
    {
      name: "With one",
      render: () => <NoteRow title="A note for the rider" icon={icon()} note="Ring twice" onPress={press} />,
    },
  ],
} satisfies Story;
