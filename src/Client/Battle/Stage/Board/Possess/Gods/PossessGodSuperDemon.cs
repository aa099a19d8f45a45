/*
 * Derives straight from PossessGodBad, so changes to PossessGodDemon don't reach it.
 */
namespace ZarnGame.Client;

public class PossessGodSuperDemon : PossessGodBad;
