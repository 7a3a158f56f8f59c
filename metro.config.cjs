const { getDefaultConfig, mergeConfig } = require("@react-native/metro-config");

/** The browser's shell and what was built for it are no part of a phone's bundle. */
const elsewhere = ["dist", "shell", "backend"].map((folder) => new RegExp(`^${__dirname}/${folder}/`));

module.exports = mergeConfig(getDefaultConfig(__dirname), { resolver: { blockList: elsewhere } });
