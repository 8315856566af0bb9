import { Lan } from '../../../core/text/Language'
import { Goal, type Goals, type Task } from '../../../declarations/goals'
import { PublicClass } from '../../../declarations/PublicClass'

/** A parameter from here on is an item. */
const FIRST_ITEM = 2001

function NameOfParam(goal: Goal | undefined, param: number): string | number {
  if (param >= FIRST_ITEM) return PublicClass.BagCtrl.GetInstance().GetItemNameById(param) ?? ''
  return goal === Goal.CollectCartOf ? PublicClass.ManorCtrl.GetInstance().GetManorResName(param) : param
}

/** Fills the template of a task's type with its target, or with what it names and its target. */
export function GetTaskName(templates: Partial<Record<number, string>>, goals: Goals, task: Task): string {
  const [task_type, param, target] = task
  const template = templates[task_type]
  if (!template) return ''
  return param > 0 ? Lan(template, NameOfParam(goals[task_type], param), target) : Lan(template, target)
}
