import { AnalyticsZAT } from "../../../src/analytics/AnalyticsZAT";

/** Where this marketplace reports what its customers do. */
export const HTAnalytics = { ZAT: AnalyticsZAT };
