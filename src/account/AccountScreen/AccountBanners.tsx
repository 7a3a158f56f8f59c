import { useMemo } from "react";
import { Module } from "../../cms/Module";
import { StaticPageUtil } from "../../cms/StaticPageUtil";
import type { ScreenNavigator } from "../../navigation/ScreenNavigator";
import { useAppSelector } from "../../store/AppHooks";
import { present } from "../../utils/present";

export function AccountBanners({ navigator }: { navigator: ScreenNavigator }) {
  const sections = useAppSelector(({ customer }) => customer.accountBanners?.data);
  const rows = useMemo(() => StaticPageUtil.getFlatModules(present(sections)), [sections]);
  return rows.map((item, index) => (
    <Module
      key={index}
      item={item}
      index={index}
      navigator={navigator}
      canonicalUrl="/account"
      isActiveScreen
    />
  ));
}
