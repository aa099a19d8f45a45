/*
 * Accepts only GodPoorNPC data and otherwise behaves like the shared view.
 */
namespace ZarnGame.Battle;

public class GodPoorNPC_Behav : NPCBehaviourBaseByType<GodPoorNPC>;
