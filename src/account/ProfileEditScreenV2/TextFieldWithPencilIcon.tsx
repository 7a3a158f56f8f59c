/*
 * Shows a form's text field with a pencil after it. Pressing the pencil focuses the input through
 * the ref, and gaining focus is reported to analytics under the field's form name.
 */
import { useRef } from "react";
import { AnalyticsZAT } from "../../analytics/AnalyticsZAT";
import { I18n } from "../../i18n/I18n";
import type { FocusableField } from "../../kit/FormFocusManager";
import { Image } from "../../kit/Image";
import { TextField, type TextFieldProps } from "../../kit/TextField";
import { Touchable } from "../../kit/Touchable";
import { ThemeManager } from "../../theme/ThemeManager";

/** A text of the profile that can be seen to be changeable. */
export function TextFieldWithPencilIcon(props: TextFieldProps) {
  const field = useRef<FocusableField>(null);
  const renderPencil = () => (
    <Touchable
      accessibilityLabel={`${I18n.t("edit")}, ${props.title}`}
      onPress={() => field.current?.ref?.ref?.focus()}
      style={{ padding: 12 }}
    >
      <Image source={ThemeManager.icons.inputPencil()} style={{ width: 20, height: 20 }} />
    </Touchable>
  );
  // `onFocus` and `renderAfter` come after the spread and so replace the caller's; the caller's
  // `onFocus` is still called, once the focus has been tracked.
  return (
    <TextField
      {...props}
      ref={field}
      onFocus={(event) => {
        AnalyticsZAT.track("edit_details_click", { sub_header: props.input.name });
        props.onFocus?.(event);
      }}
      renderAfter={renderPencil}
    />
  );
}
