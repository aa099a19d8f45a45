/*
 * Gives GodDemonV3NPC its own behaviour type, with all members inherited.
 */
namespace ZarnGame.Client;

public class GodDemonV3NPC_Behav : NPCBehaviourBaseByType<GodDemonV3NPC>;
