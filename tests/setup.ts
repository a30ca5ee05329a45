// PixiJS asks for the browser's name while it loads; Node 20 has none to give.
(globalThis as any).navigator ??= { userAgent: 'node' };
