import { herd } from '../assets/mounts/herd'

// Before any table is made of them.
const MORE = 500
for (const [id, { next, ...breed }] of Object.entries(herd)) {
  delete herd[Number(id)]
  herd[Number(id) + MORE] = { ...breed, next: next && next + MORE }
}
