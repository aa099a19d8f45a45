/*
 * Accepts only GodDemonV3NPC data and otherwise behaves like the shared view.
 */
namespace ZarnGame.Battle;

public class GodDemonV3NPC_Behav : NPCBehaviourBaseByType<GodDemonV3NPC>;
