import { useState } from "react";
import { platform } from "../../platform";
import { I18n } from "../i18n/I18n";
import { Toast } from "../kit/Toast";

/** Puts a gift card's text on the clipboard, and says so on top of the screen. */
export function useCopying() {
  const [isCopied, setCopied] = useState(false);
  const copy = (text: string) => {
    platform.clipboard.setString(text);
    setCopied(true);
  };
  const notice = isCopied ? (
    <Toast position="top" message={I18n.t("gc_gift_card_details_copied")} onHide={() => setCopied(false)} />
  ) : null;
  return { copy, notice };
}
