/*
 * Gives TrapFireModifyNPC a behaviour type separate from that of TrapFireNPC.
 */
namespace ZarnGame.Client;

public class TrapFireModifyNPC_Behav : NPCBehaviourBaseByType<TrapFireModifyNPC>;
