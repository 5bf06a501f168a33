import {convertStringToPascalCase} from './pascalCase';

test.each([
  ["anne-marie O'NEIL", "Anne-Marie O'Neil"],
  ['hello   world', 'Hello   World'],
  ['x_y', 'X_y'],
  ['', ''],
  [undefined, undefined],
])('%j is capitalised as %j', (text, expected) => {
  expect(convertStringToPascalCase(text)).toBe(expected);
});
