import { groupData } from './dayGroups';

it('groups a statement by day, newest first, and leaves the order within a day to the bank', () => {
  const at = (day: number, hour: number) => Date.UTC(2024, 2, day, hour - 3, -30);
  const rows = [
    { id: 1, date: at(19, 23) },
    { id: 2, date: at(20, 9) },
    { id: 3, date: at(20, 0) },
    { id: 4, date: null },
    { id: 5, date: at(1, 1), perDate: '2024-03-19' },
  ];
  expect(groupData(rows, 'date')).toEqual([
    { title: '2024-03-20', data: [rows[1], rows[2]] },
    { title: '2024-03-19', data: [rows[0], { id: 5, date: at(1, 1) }] },
    { title: '', data: [rows[3]] },
  ]);
});
