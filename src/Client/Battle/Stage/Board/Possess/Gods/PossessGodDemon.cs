/*
 * Takes its whole behaviour from PossessGodBad and overrides nothing.
 */
namespace ZarnGame.Client;

public class PossessGodDemon : PossessGodBad;
