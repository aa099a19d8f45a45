/*
 * Gives GodAngelNPC the shared NPC behaviour and adds nothing to it.
 */
namespace ZarnGame.Client;

public class GodAngelNPC_Behav : NPCBehaviourBaseByType<GodAngelNPC>;
