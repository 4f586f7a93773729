type FixedTopic =
  | 'ALL_FIELDS'
  | 'Active fields were replaced'
  | 'Caption-button was pressed'
  | 'Changed flashcard-screen'
  | 'Changed task/instruction/info-screen'
  | 'Chat-step was added'
  | 'Continued from full convo-video'
  | 'Conversation-step was added'
  | 'Dev content state was set up'
  | 'DevUserThingie'
  | 'Entered lesson'
  | 'Fetched collection'
  | 'Flash-message updated'
  | 'Flashcard-option selected/deselected'
  | 'Form-field-value was updated'
  | 'Height of keyboard was set'
  | 'Key-option was clicked'
  | 'Keyboard toggle'
  | 'Loading icon was turned on or off'
  | 'Moved on from answered task in conversation'
  | 'MultiMatch-activeVideoLU-changed'
  | 'MultiMatch-progress-changed'
  | 'MultiMatch-timer-started'
  | 'MultiMatch-window-changed'
  | 'OnbTopBar'
  | 'Option was clicked'
  | 'PRELOAD_VIDEOS'
  | 'Page update'
  | 'Page was changed'
  | 'Popup box was added or removed'
  | 'Progress-bar percentage was changed'
  | 'Removed/added flow-screen'
  | 'Speed-button was pressed'
  | 'Start/stop waiting for chat-step'
  | 'TOS checkbox was updated'
  | 'Task answer-state was changed'
  | 'Task-answer was submitted'
  | 'Update HomePage'
  | 'Update ModuleCard'
  | 'Update collection-page'
  | 'Update learn-content-component'
  | 'Update navbar'
  | 'Update profile-page'
  | 'User picked option in conversation'
  | 'User pressed continue in conversation'
  | 'User saw sign in conversation'
  | 'User submitted task-answer in conversation'
  | 'User-objects loading status changed'
  | 'dropupBox'
  | 'fetchCollectionsForUser finished'
  | 'splashScreenWasHidden';

export type SignChange =
  | 'started playing'
  | 'paused'
  | 'ended'
  | 'finished playing'
  | 'is no longer finished'
  | 'playSlowDueToInit-bool changed';

type TopicOfOneThing =
  | `Form-field ${string} was updated`
  | `Error-message for input-field ${string} was updated`
  | `MultiMatch-slot-${App.MultiMatchSide}-${number}-changed`
  | `Sign ${string} ${SignChange}`
  | `Problems with sign ${string}`
  | `Update ReplayLayer ${string}`
  | `doLuOverwrites ${string}`
  | `moduleStructure_${string}`
  | `moduleImages_${string}`
  | `moduleOverlay_${string}`;

/** All topics of `notify`. "ALL_FIELDS" calls every listener of every topic. */
export type Topic = FixedTopic | TopicOfOneThing;
