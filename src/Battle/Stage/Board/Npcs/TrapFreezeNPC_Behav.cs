/*
 * Accepts only TrapFreezeNPC data and otherwise behaves like the shared view.
 */
namespace ZarnGame.Battle;

public class TrapFreezeNPC_Behav : NPCBehaviourBaseByType<TrapFreezeNPC>;
