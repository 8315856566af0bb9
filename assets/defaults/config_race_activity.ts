/**
 * Supplies the race tables empty, as lists or objects by their use.
 */
export default {
  words: {},
  tab_btn_words: {},
  events_pool: {},
  racers_pool: [],
  task_description: [],
}
