export default function ListGroup() {
  return null
}
