/*
 * Derives straight from PossessGodGood, so changes to PossessGodAngel don't reach it.
 */
namespace ZarnGame.Client;

public class PossessGodGuardianAngel : PossessGodGood;
