import starReview from './starReview.json';

type Keys = {k: {t: number}[]};
const times = (property: object) => ((property as Keys).k ?? []).map(({t}) => t);

test('the side stars come out from behind their neighbours and are gone before the stars begin again', () => {
  const {v, nm, fr, ip, op, w, h} = starReview;
  expect({v, nm, fr, ip, op, w, h}).toEqual({v: '5.9.0', nm: 'Stars icon', fr: 25, ip: 0, op: 116, w: 1080, h: 614});

  const still: number[] = [];
  const medium = [17, 27, 97, 107];
  const small = [27, 37, 87, 97];
  const layers = starReview.layers.map(({nm: name, ip: from, op: until, ks}) => {
    const keys = [ks.o, ks.p, ks.s].map(property => (property.a ? times(property) : still));
    return [name, from, until, ...keys];
  });
  expect(layers).toEqual([
    ['main ', 0, 116, still, still, [5, 10, 15, 75, 80, 85]],
    ['1 - left', 12, 116, medium, medium, still],
    ['1 - right ', 12, 116, medium, medium, still],
    ['2 - left', 27, 116, small, small, still],
    ['2 - right ', 27, 116, small, small, still],
    ['White Solid 1', -2, 117, still, still, still],
  ]);
});
