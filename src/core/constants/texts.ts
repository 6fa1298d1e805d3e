export const FA_STRINGS = { app: { transferFrom: 'برداشت از', transferTo: 'واریز به' } } as const;
