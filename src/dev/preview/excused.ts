/** What the server tells every role although the feature that would listen isn't built yet. This list only shrinks. */
const unheard = ['m_chat_history_toc'];

/** Whether a warning is no fault of a preview. */
export const isExcused = (warning: string) =>
  unheard.some(name => warning.includes(`消息未注册回调：${name} `)) || warning.includes('GL Driver Message');
