/*
 * Gives BananaNPC the shared NPC behaviour and adds nothing of its own.
 */
namespace ZarnGame.Client;

public class BananaNPC_Behav : NPCBehaviourBaseByType<BananaNPC>;
