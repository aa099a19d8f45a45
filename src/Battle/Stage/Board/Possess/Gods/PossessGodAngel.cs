/*
 * Takes its arrival effect and leave event from PossessGodGood unchanged.
 */
namespace ZarnGame.Battle;

public class PossessGodAngel : PossessGodGood;
