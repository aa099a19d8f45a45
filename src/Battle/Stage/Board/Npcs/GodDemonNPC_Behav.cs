/*
 * Accepts only GodDemonNPC data and otherwise behaves like the shared view.
 */
namespace ZarnGame.Battle;

public class GodDemonNPC_Behav : NPCBehaviourBaseByType<GodDemonNPC>;
