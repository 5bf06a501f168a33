import {isInvoicingEnabledForPrescriber} from './invoicing';

test.each([
  {setting: [], prescriberId: 'zodoz', enabled: true},
  {setting: ['stratum'], prescriberId: 'zodoz', enabled: true},
  {setting: ['zodoz'], prescriberId: 'zodoz', enabled: false},
  {setting: ['stratum'], prescriberId: undefined, enabled: false},
  {setting: ['stratum'], prescriberId: '', enabled: false},
  {setting: {enabled: true}, prescriberId: 'zodoz', enabled: false},
  {setting: undefined, prescriberId: 'zodoz', enabled: false},
  {setting: false, prescriberId: 'zodoz', enabled: false},
])('$setting offers invoices for prescriber $prescriberId: $enabled', ({setting, prescriberId, enabled}) => {
  expect(isInvoicingEnabledForPrescriber(setting, prescriberId)).toBe(enabled);
});
