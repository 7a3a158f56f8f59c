/*
 * Edits the first and last name in an overlay. What is typed is kept apart from the customer's
 * record and laid over it, field by field, so a record that arrives late still fills the untouched
 * fields. Validation fills a second map of messages, and a message in either field disables the
 * button.
 */
import { useState } from "react";
import { CustomerActions } from "../../../src/account/CustomerActions";
import { I18n } from "../../../src/i18n/I18n";
import { useAppDispatch, useAppSelector } from "../../../src/store/AppHooks";
import { StyleSheet } from "../../../src/theme/StyleSheet";
import { HTScreenActionBtn } from "../kit/HTScreenActionBtn";
import { HTInputField } from "./HTInputField";
import { OverlayForm } from "./OverlayForm";

type Name = "firstName" | "lastName";

/**
 * Each stateName is the key in the customer record as well as in the typed and errors maps.
 */
const fields = [
  { stateName: "firstName", label: "ht_profile_first_name", placeholder: "ht_profile_add_first_name" },
  { stateName: "lastName", label: "ht_profile_last_name", placeholder: "ht_profile_add_last_name" },
] as const;

/** The customer's name, to be changed. It closes before the server has answered. */
export function HTEditProfile({ closeOverlay }: { closeOverlay?: () => void }) {
  const dispatch = useAppDispatch();
  const customer = useAppSelector((state) => state.customer);
  // It goes along with the update unchanged, and "ar" aligns the inputs to the right.
  const { languageCode = "en" } = customer;
  // What hasn't been touched follows the record, which may come late.
  const [typed, setTyped] = useState<Partial<Record<Name, string>>>({});
  // An empty string means that the field was checked and is fine; a field that hasn't been checked
  // has no entry.
  const [errors, setErrors] = useState<Partial<Record<Name, string>>>({});
  // With ?? a cleared field stays empty, as "" is neither null nor undefined; || would bring the
  // recorded name back.
  const nameOf = (name: Name) => typed[name] ?? customer[name];

  // Trimming is for the check alone: two spaces count as empty and give the message, but the typed
  // text isn't altered.
  const validateField = (name: Name, text: string) =>
    setErrors((last) => ({ ...last, [name]: text.trim() ? "" : I18n.t("ht_profile_required_field") }));
  // Both names are sent even if one was touched, the other as it stands in the record.
  const update = () => {
    dispatch(CustomerActions.updateCustomer(nameOf("firstName"), nameOf("lastName"), languageCode));
    closeOverlay?.();
  };
  return (
    <OverlayForm title={I18n.t("ht_profile_edit_profile")}>
      {fields.map(({ stateName, label, placeholder }) => (
        <HTInputField<Name>
          key={stateName}
          label={I18n.t(label)}
          placeholder={I18n.t(placeholder)}
          stateName={stateName}
          value={nameOf(stateName) ?? ""}
          onChange={(name, text) => setTyped((last) => ({ ...last, [name]: text }))}
          validateField={validateField}
          errorMsg={errors[stateName]}
          customInputStyle={languageCode === "ar" && styles.arabic}
        />
      ))}
      <HTScreenActionBtn
        title={I18n.t("ht_profile_update")}
        action={update}
        isDisabled={Object.values(errors).some(Boolean)}
      />
    </OverlayForm>
  );
}

const styles = StyleSheet.create({ arabic: { textAlign: "right" } });
