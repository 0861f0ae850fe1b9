export default function InputsGroup() {
  return null
}
