module.exports = api => {
  const isTest = api.env('test');
  return {
    presets: ['babel-preset-expo'],
    // Screens that load when they are first needed: Jest has no bundle to fetch them from.
    plugins: isTest ? ['dynamic-import-node'] : [],
  };
};
