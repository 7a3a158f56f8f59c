/*
 * Translates between the ids HOME and WORK and the words customers see for them; other text passes
 * through both lookups unchanged.
 */
import { I18n } from "../i18n/I18n";

const HOME_ID = "HOME" as const;
const WORK_ID = "WORK" as const;

/** What customers call an address: home, work, or a word of their own, which stays as it is. */
export class AddressLabel {
  static readonly HOME_ID = HOME_ID;
  static readonly WORK_ID = WORK_ID;
  /**
   * Both languages are listed, so a label is recognised whichever of them it was entered in.
   */
  static readonly HOME_LABELS: readonly string[] = ["Home", "المنزل"];
  static readonly WORK_LABELS: readonly string[] = ["Work", "العمل"];

  static getLabelIdFromLabel(label: string): string {
    if (AddressLabel.HOME_LABELS.includes(label)) return HOME_ID;
    return AddressLabel.WORK_LABELS.includes(label) ? WORK_ID : label;
  }

  /**
   * "المنزل" becomes HOME first and then the text of the current language. "HOME" is in neither
   * list, comes through as it is and still finds its choice.
   */
  static getLabelTextFromIdOrText(label: string): string {
    const id = AddressLabel.getLabelIdFromLabel(label);
    return AddressLabel.getLabels.find((choice) => choice.id === id)?.text ?? label;
  }

  static get getLabels() {
    return [
      { id: HOME_ID, text: I18n.t("home_label") },
      { id: WORK_ID, text: I18n.t("work_label") },
    ];
  }
}
