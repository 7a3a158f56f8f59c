import { present } from "../../../src/utils/present";
import { withoutNulls } from "../../../src/utils/withoutNulls";
import { getUnstructuredModule } from "./getUnstructuredModule";
import type { HTContentSearchData, HTWidgetData } from "./HTWidgetData";

/** The rows that an answer describes, and last the one that shows what was found. */
export function widgetsOf(data: HTContentSearchData): readonly HTWidgetData[] {
  const answer = withoutNulls<HTContentSearchData>(data);
  const rows = present(answer.results).flatMap((entry) => (entry.modules ? present(entry.modules) : entry));
  return present([...rows, getUnstructuredModule(answer)]);
}
