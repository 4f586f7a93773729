// Ends this program, and the servers it started, when npm was killed: npm's shell dies without passing the signal on.
const parent = process.ppid;
const noticeEnd = () => process.ppid !== parent && process.kill(process.pid, 'SIGTERM');

if (process.env.npm_lifecycle_event) setInterval(noticeEnd, 300).unref();
