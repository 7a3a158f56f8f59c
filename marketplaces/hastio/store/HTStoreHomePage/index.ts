export type { HTStoreHomePageProps } from "./HTStoreHomePage";
export { HTStoreHomePage as default } from "./HTStoreHomePage";
