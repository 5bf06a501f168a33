import {updateOrderStatusRequestSchema} from './updateOrderStatus';

test.each([
  ['pending, without a stray reason', {status: 'pending', rejectionReasonId: 'r'}, {status: 'pending'}],
  ['rejected for a reason', {status: 'rejected', rejectionReasonId: 'r'}, {status: 'rejected', rejectionReasonId: 'r'}],
  ['rejected without one', {status: 'rejected'}, 'rejectionReasonId'],
  ['cancelled for the reason of a rejection', {status: 'cancelled', rejectionReasonId: 'r'}, 'cancellationReasonId'],
  [
    'confirmed on a date that is text',
    {status: 'confirmed', consultationConfirmedAt: '2024-03-01', consultationConfirmedBy: 'Dr Jones'},
    'consultationConfirmedAt',
  ],
  ['on hold, which can’t be asked for', {status: 'on_hold'}, 'status'],
])('an order is %s', (_what, body, expected) => {
  const {data, error} = updateOrderStatusRequestSchema.safeParse(body);
  expect(data ?? error?.issues.map(issue => issue.path.join('.')).join()).toEqual(expected);
});
