/*
 * Gives GodDemonV2NPC its own behaviour type, with all members inherited.
 */
namespace ZarnGame.Client;

public class GodDemonV2NPC_Behav : NPCBehaviourBaseByType<GodDemonV2NPC>;
