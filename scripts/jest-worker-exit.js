// Jest reports a leak when a worker takes half a second to exit, and V8 needs longer than that to
// dismantle the heap of a whole run. `process.exit` skips that work. This event comes only once no
// timer or socket is left, so a real leak is still reported.
process.once('beforeExit', () => process.exit());
