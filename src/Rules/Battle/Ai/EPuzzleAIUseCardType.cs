/*
 * Ways to pick a card's target slot or player; the numbers follow the written order, so inserting
 * a name renumbers those after it.
 */
namespace Morvia.Game.Entity;

public enum EPuzzleAIUseCardType
{
    None,
    OnlyOnChoosingSlot,
    OnSlotOrOnRandomSlot,
    OnSlotOrOnItsNeighbor,
    RandomSlot,
    BesideEnemyNextStep,
    OnSelf,
    OnEnemy,
    BesideSelf,
    BesideEnemy,
    SelfForwardNSlot,
    EnemyForwardNSlot,
    SelfFutureStay_AssignSlot,
    EnemyFutureStay_AssignSlot,
    SelfRearNSlot,
    EnemyRearNSlot,
}
