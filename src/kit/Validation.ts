import { I18n } from "../i18n/I18n";
import { isEmail } from "../utils/isEmail";

const SHORTEST_PASSWORD = 6;

const isBlank = (value: unknown): boolean => value == null || !String(value).trim();
const isNumber = (text: string): boolean => /^\d+([.]\d+)?$/.test(text.trim());

/** Checks of what was typed. Each answers what is wrong with it, or nothing. */
export class Validation {
  static getEmptyError(value?: unknown): string | undefined {
    return isBlank(value) ? I18n.t("validation_empty") : undefined;
  }

  static getNameError(value?: string): string | undefined {
    if (isBlank(value)) return I18n.t("validation_empty");
    // Names of all scripts, such as "Anne-Marie", "O’Neill" and "أبو بكر".
    return /^[\p{L}\p{M}'’.\- ]+$/u.test(value ?? "") ? undefined : I18n.t("validation_name");
  }

  static getEmailError(value?: string): string | undefined {
    if (isBlank(value)) return I18n.t("validation_empty");
    return isEmail(value?.trim() ?? "") ? undefined : I18n.t("validation_email");
  }

  /** Of an old or a new password: how good a new one is, its own indicator says. */
  static getPasswordError(value?: string): string | undefined {
    if (!value) return I18n.t("validation_empty");
    return value.length >= SHORTEST_PASSWORD ? undefined : I18n.t("validation_password");
  }

  static getStreetAddressError(value?: string): string | undefined {
    if (isBlank(value)) return I18n.t("validation_empty");
    return /[\p{L}\p{N}].*[\p{L}\p{N}].*[\p{L}\p{N}]/su.test(value ?? "")
      ? undefined
      : I18n.t("validation_street_address");
  }

  /** An empty field leaves the number open. */
  static getNumberError(value = ""): string | undefined {
    return isBlank(value) || isNumber(value) ? undefined : I18n.t("form_validation_number");
  }

  static getMinMaxError(min = "", max = ""): string | undefined {
    return isNumber(min) && isNumber(max) && Number(min) > Number(max)
      ? I18n.t("form_validation_min_max")
      : undefined;
  }
}
