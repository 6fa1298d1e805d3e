import { addEventListener, emitEvent, eventEmitter, Events } from './events';

it('tells every listener, though one fails and one leaves at the news', () => {
  const reported = jest.spyOn(Promise, 'reject').mockReturnValue(Promise.resolve() as Promise<never>);
  const heard: string[] = [];
  const removeFirst = addEventListener(Events.biometric, () => {
    heard.push('first');
    removeFirst();
  });
  const removers = [
    addEventListener(Events.biometric, () => {
      throw new Error('broken');
    }),
    addEventListener(Events.biometric, (payload) => heard.push(`last ${payload?.show}`)),
  ];

  emitEvent(Events.biometric, { show: true });
  expect(heard).toEqual(['first', 'last true']);
  expect(reported).toHaveBeenCalledWith(new Error('broken'));
  emitEvent(Events.biometric, { show: false });
  expect(heard).toEqual(['first', 'last true', 'last false']);
  removers.forEach((remove) => remove());
  emitEvent(Events.biometric);
  expect(heard).toHaveLength(3);
  reported.mockRestore();
});

it('gives null where nothing was said, and keeps the two channels apart', () => {
  const busy = jest.fn();
  const code = jest.fn();
  addEventListener(Events.serverError, busy)();
  const remove = addEventListener(Events.serverError, busy);
  eventEmitter.on('otpSubmitted', code);
  emitEvent(Events.serverError);
  expect(busy.mock.calls).toEqual([[null]]);
  expect(code).not.toHaveBeenCalled();
  remove();
  eventEmitter.off('otpSubmitted', code);
  eventEmitter.emit('otpSubmitted', '12345');
  expect(code).not.toHaveBeenCalled();
});
