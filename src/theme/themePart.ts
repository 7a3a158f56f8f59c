import type { StyleVariables } from "./StyleSheets";

type Operation = (...args: never) => unknown;

type Wide<Value> = Value extends string ? string : Value extends number ? number : Value;

type Operations<Table> = {
  [Name in keyof Table]: Table[Name] extends Operation ? Table[Name] : () => Wide<Table[Name]>;
};

/**
 * The class of a theme part: one operation for each entry of the table, which holds values or
 * functions. Callers take operations out of a part and call them later, so none may use `this`.
 */
export function themePart<Table extends object>(table: Table): new () => Operations<Table> {
  const operations: Record<string, unknown> = {};
  for (const [name, value] of Object.entries(table)) {
    operations[name] = typeof value === "function" ? value : () => value;
  }
  class Part {}
  Object.setPrototypeOf(Part.prototype, operations);
  return Part as new () => Operations<Table>;
}

/** The style variables of a part: "$" and the operation's name, with its result without arguments. */
export function getMethodsMap(part: object): StyleVariables {
  const map: StyleVariables = {};
  for (
    let level = Object.getPrototypeOf(part);
    level && level !== Object.prototype;
    level = Object.getPrototypeOf(level)
  ) {
    for (const name of Object.getOwnPropertyNames(level)) {
      if (name !== "constructor" && !(`$${name}` in map)) map[`$${name}`] = level[name]();
    }
  }
  return map;
}
