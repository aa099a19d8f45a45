/*
 * Keeps to PossessGodGood's arrival effect and leave event without any change.
 */
namespace ZarnGame.Battle;

public class PossessGodWealth : PossessGodGood;
