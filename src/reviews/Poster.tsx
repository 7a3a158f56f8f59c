import { I18n } from "../i18n/I18n";
import { Text } from "../kit/Text";

interface Props {
  label: "posting_as" | "posted_as";
  displayName?: string;
  isAnonymous?: boolean;
}

/** Whose name a review bears, if any. */
export const Poster = ({ label, displayName, isAnonymous }: Props) => (
  <Text>
    {I18n.t(label)}{" "}
    <Text style={{ fontWeight: "bold" }}>{isAnonymous ? I18n.t("anonymous") : displayName}</Text>
  </Text>
);
