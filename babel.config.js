module.exports = api => ({
  presets: ['babel-preset-expo'],
  // Node can't load a screen of its own accord, as Metro's bundles do.
  plugins: api.env('test') ? ['@babel/plugin-transform-dynamic-import'] : [],
});
