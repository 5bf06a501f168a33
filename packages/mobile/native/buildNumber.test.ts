afterEach(() => {
  delete process.env.EXPO_PUBLIC_BUILD_NUMBER;
});

test('each upload has a higher number than the one before, also the first of a new day', () => {
  const numbers = ['', '20240305', '20240305.2', '20240305.10', '20240306'].map(build => {
    process.env.EXPO_PUBLIC_BUILD_NUMBER = build;
    jest.resetModules();
    return require('./buildNumber');
  });
  expect(numbers).toEqual([1, 2024030500, 2024030502, 2024030510, 2024030600]);
});
