/*
 * Accepts only BananaNPC data and otherwise behaves like the shared view.
 */
namespace ZarnGame.Battle;

public class BananaNPC_Behav : NPCBehaviourBaseByType<BananaNPC>;
