module.exports = api => ({
  presets: ['babel-preset-expo'],
  // Node can't run the `import()` that loads a screen; Metro's bundles can.
  plugins: api.env('test') ? ['@babel/plugin-transform-dynamic-import'] : [],
});
