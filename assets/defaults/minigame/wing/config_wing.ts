export default { wing_facade_info: [] }
