import { useState } from "react";
import { platform } from "../../platform";
import { showGenericError } from "../api/showGenericError";
import { I18n } from "../i18n/I18n";

/** Has the phone bring the newest version. */
export function useAppUpdate() {
  const [isUpdating, setUpdating] = useState(false);
  const update = async () => {
    setUpdating(true);
    try {
      await platform.application.startAppUpdate();
    } catch {
      showGenericError(I18n.t("something_went_wrong"));
    }
    setUpdating(false);
  };
  return { isUpdating, update: () => void update() };
}
