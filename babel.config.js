module.exports = api => {
  api.cache(true);
  return {
    presets: ['babel-preset-expo'],
    // Node can't load a screen of its own accord, as Metro's bundles do.
    env: { test: { plugins: ['@babel/plugin-transform-dynamic-import'] } },
  };
};
