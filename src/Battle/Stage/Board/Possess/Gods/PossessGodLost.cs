/*
 * Counts as a good god, with PossessGodGood's effect and leave event.
 */
namespace ZarnGame.Battle;

public class PossessGodLost : PossessGodGood;
