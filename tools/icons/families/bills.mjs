/*
 * Draws the icons for bills, direct debits and a few related things, as a map from icon name to
 * drawing. Shapes that recur, such as the receipt and the calendar, come from the motifs, and the
 * details are added here as path data. `signed` joins such a base with a small symbol.
 */
import { box, canvas, circle, dot, polygon, sign, signed } from '../pen.mjs';
import { again, calendar, car, drop, pencil, receipt } from '../motifs.mjs';

/**
 * Four of the direct debit icons share the same calendar, so the symbol is all that tells them
 * apart. Shapes are centred on x = 12: the phone in `MobileBill` begins at 7.4 and is 9.2 wide,
 * which leaves 7.4 on its right too. `SimCard` has a canvas of 18 × 24 because that has the same
 * proportions as its place on the button.
 */
export default {
  Bill: [receipt, 'M9 8.3h6M12 12.4h3'],
  WaterBill: [drop, 'M8.8 14.2a3.2 3.2 0 0 0 2.7 3'],
  GasBill: [
    'M12.6 3.3c2.1 3.9 5.8 6 5.8 10.7a6.4 6.4 0 0 1-12.8 0c0-2.2.8-3.9 2.2-5.5.7.9 1.3 1.5 2.2 2 .1-3 .9-5.2 2.6-7.2z',
    'M12 20.4a2.5 2.5 0 0 1-2.5-2.5c0-1.4.9-2.5 2.5-3.9 1.6 1.4 2.5 2.5 2.5 3.9a2.5 2.5 0 0 1-2.5 2.5z',
  ],
  ElectricityBill: 'M8.8 17c0-1.5-.6-2.3-1.5-3.4a6.3 6.3 0 1 1 9.4 0c-.9 1.1-1.5 1.9-1.5 3.4zM9.9 20.4h4.2M12 17v-5.3M9.7 9.7l2.3 2 2.3-2',
  TelBill: [
    'M3 9.9c0-3.6 4-6 9-6s9 2.4 9 6c0 .8-.6 1.3-1.4 1.3h-2c-.8 0-1.3-.5-1.3-1.2v-.6c0-.5-.3-.9-.8-1a14 14 0 0 0-7 0c-.5.1-.8.5-.8 1v.6c0 .7-.5 1.2-1.3 1.2h-2C3.6 11.2 3 10.7 3 9.9z',
    'M5.8 14.1l-1.2 4.1a1.9 1.9 0 0 0 1.8 2.4h11.2a1.9 1.9 0 0 0 1.8-2.4l-1.2-4.1',
    circle(12, 14.8, 2.4),
  ],
  MobileBill: [box(7.4, 2.8, 9.2, 18.4, 2.6), 'M11.2 17.9h1.6M3.9 8.6a8 8 0 0 0 0 6.8M20.1 8.6a8 8 0 0 1 0 6.8'],
  MunicipalityBill: ['M10.2 20.6V5.8a3 3 0 0 1 3-3h3a3 3 0 0 1 3 3v14.8M14.7 7.4v.4M14.7 11.6v.4M14.7 15.8v.4M2.8 20.6h18.4', 'M5.4 20.6v-4', circle(5.4, 13.8, 2.6)],
  DrivingOffensesBill: [car, dot(7.4, 14.5), dot(16.6, 14.5)],
  PaymentNumberBill: [receipt, 'M10.8 7.6l-1 7.2M14.2 7.6l-1 7.2M8.8 9.6h6.8M8.4 12.8h6.8'],
  BillDirectDebit: signed([receipt, 'M9 8.3h6'], again),
  BillDirectDebitNoColor: signed(calendar, sign.clock),
  BillDirectDebitNoColor2: signed(calendar, again),
  RemoveBillDirectDebit: signed(calendar, sign.cross),
  EditBillDirectDebit: signed(calendar, pencil),
  // Shown at 15 × 20 on a button.
  SimCard: canvas(18, 24, [polygon('3,2.8 10.4,2.8,1.6 15,7.4,1.6 15,21.2 3,21.2', 3), box(6, 11, 6, 6.4, 1.6), 'M6 14.2h6']),
  Contacts: [box(3.2, 2.8, 15, 18.4), circle(10.7, 9.2, 2.3), 'M6.6 16.8a4.4 4.4 0 0 1 8.2 0M21 6.6v2M21 11v2M21 15.4v2'],
};
