/*
 * Accepts only TrapFireNPC data and otherwise behaves like the shared view.
 */
namespace ZarnGame.Battle;

public class TrapFireNPC_Behav : NPCBehaviourBaseByType<TrapFireNPC>;
