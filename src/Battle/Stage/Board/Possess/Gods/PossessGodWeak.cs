/*
 * Keeps to PossessGodBad's arrival effect and leave event without any change.
 */
namespace ZarnGame.Battle;

public class PossessGodWeak : PossessGodBad;
