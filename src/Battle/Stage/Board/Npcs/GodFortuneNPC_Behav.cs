/*
 * Accepts only GodFortuneNPC data and otherwise behaves like the shared view.
 */
namespace ZarnGame.Battle;

public class GodFortuneNPC_Behav : NPCBehaviourBaseByType<GodFortuneNPC>;
