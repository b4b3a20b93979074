module.exports = api => {
  api.cache.using(() => process.env.NODE_ENV);
  return { presets: ['expo/internal/babel-preset'] };
};
