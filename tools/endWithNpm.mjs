// When npm is ended by its id, its shell dies without a word to the program it runs. The program then ends too, and so do
// the servers that tests and measurements started.
const parent = process.ppid;
const noticeEnd = () => process.ppid !== parent && process.kill(process.pid, 'SIGTERM');

if (process.env.npm_lifecycle_event) setInterval(noticeEnd, 300).unref();
