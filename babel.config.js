const { kitImports, kitFiles } = require('./tools/kit-imports');

module.exports = (api) => {
  const jest = api.env('test');
  return {
    presets: ['babel-preset-expo'],
    // Jest keeps what it has compiled until one of these options changes, so it gets the kit's files among them.
    plugins: [[kitImports, { byName: !jest, files: jest && kitFiles() }]],
    // Jest needs these plugins to load modules lazily. They are left out for React Native's own files, because exports
    // are added to those later.
    overrides: jest
      ? [
          {
            exclude: /node_modules/,
            plugins: ['@babel/plugin-transform-dynamic-import', '@babel/plugin-transform-modules-commonjs'],
          },
        ]
      : [],
  };
};
