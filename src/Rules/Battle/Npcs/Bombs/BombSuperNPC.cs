/*
 * A bomb that works as BasicBombNPC does and overrides only three properties: its type, the smoke
 * in the middle alone, and the BigBoom trigger event.
 */
namespace ZarnGame;

public class BombSuperNPC : BasicBombNPC
{
    public BombSuperNPC(DamageData damageData, DistanceStruct distanceStruct, int aliveTurns) : base(damageData, distanceStruct, aliveTurns) { }

    public BombSuperNPC(int cardId, int cardLevel) : base(cardId, cardLevel) { }

    public override ENPCType npcType => ENPCType.BombSuper;

    protected override bool onlyCreateMiddleSmoke => true;

    protected override TriggerEvent triggerEvent => TriggerEvent.BigBoom;
}
