/** Who signs a paper, by region and place in the list of customers; 0 is the owner. */
export const SIGNERS = {
  CH0: 'Reto Caviezel',
  CH1: 'Ursin Camenisch',
  CH3: 'Claudia Derungs',
  CH4: 'Gion Deflorin',
  CH6: 'Annina Willi',
}
