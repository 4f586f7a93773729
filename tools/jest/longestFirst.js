const Sequencer = require('@jest/test-sequencer').default;

/** Files that take longest. In a new clone, Jest only knows their sizes, and the others would wait for them at the end. */
const longest =
  /screenCycle\.e2e|grandTour\.e2e|shell\.e2e|lesson\.e2e|acting|nativeProject|generateTask|wholeCourse|reminders|practiceForWeeks|goThrough|checkCourse|scenes/;

module.exports = class LongestFirst extends Sequencer {
  sort(tests) {
    const getRank = ({ path }) => (longest.test(path) ? 0 : 1);
    return super.sort(tests).sort((one, other) => getRank(one) - getRank(other));
  }
};
