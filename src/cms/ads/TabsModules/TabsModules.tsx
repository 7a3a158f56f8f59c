import { ModuleTabs, type TabsInputs } from "./ModuleTabs";

/** One module behind each tab, which names it. */
export function TabsModules(props: TabsInputs) {
  const { modules = [] } = props.item;
  return (
    <ModuleTabs
      {...props}
      tabs={modules.map(({ tabTitle = "" }) => tabTitle)}
      rows={modules.map((module, tab) => [{ item: module, index: tab }])}
    />
  );
}
