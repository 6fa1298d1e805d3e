module.exports = (api) => {
  // Worklets are only needed on phones; without them the browser's first load is a fifth smaller.
  const web = api.caller((caller) => caller?.platform === 'web');
  return { presets: [['babel-preset-expo', { worklets: !web, reanimated: !web }]] };
};
