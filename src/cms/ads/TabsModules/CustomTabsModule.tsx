import type { CustomTab } from "../../../kit/Tabs";
import type { CmsModuleItem } from "../../CmsPage";
import { ModuleTabs, type TabsInputs } from "./ModuleTabs";

export interface CustomTabsRow extends CmsModuleItem {
  tabs?: readonly (CustomTab & { modules?: readonly CmsModuleItem[] })[];
}

/** A list of modules behind each tab. The tabs look as the server describes them. */
export function CustomTabsModule(props: TabsInputs & { item: CustomTabsRow }) {
  const { tabs = [] } = props.item;
  return (
    <ModuleTabs
      {...props}
      tabs={tabs}
      customTabButtons
      rows={tabs.map(({ modules = [] }) => modules.map((item, index) => ({ item, index })))}
    />
  );
}
