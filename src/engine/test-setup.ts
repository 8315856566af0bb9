/** PixiJS looks at the browser while it loads: tests that run without one import this file first. */
globalThis.navigator ??= { userAgent: '', platform: '' } as Navigator
