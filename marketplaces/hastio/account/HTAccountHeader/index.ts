export * from "./HTAccountHeader";
