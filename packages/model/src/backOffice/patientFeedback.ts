import {model, modelValidator, text, type Validated} from '@kelvo/validation';

// What patients write is filed in the issue tracker.

export const IssueType = {
  Epic: 'Epic',
  Subtask: 'Subtask',
  Task: 'Task',
  Bug: 'Bug',
  Story: 'Story',
} as const;
export type IssueType = (typeof IssueType)[keyof typeof IssueType];

export const Board = {
  PatientFeedback: '10059',
} as const;
export type Board = (typeof Board)[keyof typeof Board];

export const jiraClientFeedbackRequestModel = model({feedback: text()});
export type JiraClientFeedbackRequest = Validated<typeof jiraClientFeedbackRequestModel>;
export const validateJiraClientFeedbackRequest = modelValidator(jiraClientFeedbackRequestModel);
