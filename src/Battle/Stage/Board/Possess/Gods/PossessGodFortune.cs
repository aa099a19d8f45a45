/*
 * Shows the same arrival effect and leave event as PossessGodGood.
 */
namespace ZarnGame.Battle;

public class PossessGodFortune : PossessGodGood;
