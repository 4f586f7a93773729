// npm run make:course: makes the tables in client/app/content/.cache from the course's source beside them. Everything
// that needs them does so by itself.
import { writeCourse } from './writeCourse';

process.exitCode = writeCourse() ? 0 : 1;
