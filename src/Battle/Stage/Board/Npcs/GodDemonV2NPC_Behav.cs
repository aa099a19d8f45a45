/*
 * Accepts only GodDemonV2NPC data and otherwise behaves like the shared view.
 */
namespace ZarnGame.Battle;

public class GodDemonV2NPC_Behav : NPCBehaviourBaseByType<GodDemonV2NPC>;
