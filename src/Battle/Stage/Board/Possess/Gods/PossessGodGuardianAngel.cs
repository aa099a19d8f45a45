/*
 * Adds nothing to the arrival effect and leave event of PossessGodGood.
 */
namespace ZarnGame.Battle;

public class PossessGodGuardianAngel : PossessGodGood;
