import { useState } from "react";
import { Toast } from "../kit/Toast";

/** A toast at the top of a screen, for what came of a change. */
export function useNotice() {
  const [notice, setNotice] = useState({ text: "", isError: false, key: 0 });
  return {
    notify: (text: string, isError = false) => {
      if (text) setNotice(({ key }) => ({ text, isError, key: key + 1 }));
    },
    notice: notice.text ? (
      <Toast
        key={notice.key}
        position="top"
        message={notice.text}
        isErrorMessage={notice.isError}
        onHide={() => setNotice((last) => (last.key === notice.key ? { ...last, text: "" } : last))}
      />
    ) : null,
  };
}
