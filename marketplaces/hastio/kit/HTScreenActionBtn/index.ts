export * from "./HTScreenActionBtn";
