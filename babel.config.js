module.exports = api => {
  const test = api.env('test');
  return {
    presets: ['expo/internal/babel-preset'],
    // The bundler splits the app at import(); Jest runs it as one program.
    plugins: test ? ['@babel/plugin-transform-dynamic-import'] : [],
  };
};
