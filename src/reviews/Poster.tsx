import { I18n } from "../i18n/I18n";
import { Text } from "../kit/Text";

interface Props {
  label: "posting_as" | "posted_as";
  displayName?: string;
  isAnonymous?: boolean;
}

/** Who has given no name is known by a full stop. */
export const isName = (text?: string | null): boolean => /[\p{L}\p{N}]/u.test(text ?? "");

/** Whose name a review bears, if any. The name keeps its own direction, and its full stop. */
export const Poster = ({ label, displayName, isAnonymous }: Props) => (
  <Text>
    {I18n.t(label)}{" "}
    <Text style={{ fontWeight: "bold" }}>
      {isAnonymous || !isName(displayName) ? I18n.t("anonymous") : `\u2068${displayName}\u2069`}
    </Text>
  </Text>
);
