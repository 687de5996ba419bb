/** A module runs when something of it is first used, not when another one imports it: the start stays short. */
const lazyImports = () => true;

module.exports = api => {
  const test = api.env('test');
  return {
    // Tests load all at once: what they load later counts against their time.
    presets: [['babel-preset-expo', { lazyImports: test ? null : lazyImports }]],
    // Node can't load a screen of its own accord, as Metro's bundles do.
    plugins: test ? ['@babel/plugin-transform-dynamic-import'] : [],
  };
};
