/*
 * Marks the point just before the chosen blessings are applied.
 */
namespace ZarnGame;

public class StartGame_FinishBlessSelectionBefore_DA : DisplayActionBase;
