/** The phones' preset leaves `export * as name from "…"` as it is, which the bundler can't read. */
const exportNamespaces = ({ types }) => ({
  visitor: {
    ExportNamedDeclaration(path) {
      const { specifiers, source } = path.node;
      const [name] = specifiers;
      if (!types.isExportNamespaceSpecifier(name)) return;
      const local = path.scope.generateUidIdentifier(name.exported.name);
      path.replaceWithMultiple([
        types.importDeclaration([types.importNamespaceSpecifier(local)], source),
        types.exportNamedDeclaration(null, [types.exportSpecifier(types.cloneNode(local), name.exported)]),
      ]);
    },
  },
});

module.exports = { presets: ["@react-native/babel-preset"], plugins: [exportNamespaces] };
