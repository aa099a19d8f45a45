namespace ZarnGame;

/// <summary>A bomb that throws another before each enemy's feet, every turn of its owner.</summary>
public class BombThrowerNPC : BasicBombNPC
{
    private const int TurnsOfThrownBombs = 3;

    /// <summary>The card that gives the thrown bombs their parameters; unset for a thrower placed by the map, which never throws.</summary>
    public int bombCardID;
    public int bombCardLevel;

    public BombThrowerNPC(DamageData damageData, DistanceStruct distanceStruct, int aliveTurns) : base(damageData, distanceStruct, aliveTurns) { }

    public BombThrowerNPC(int cardId, int cardLevel) : base(cardId, cardLevel) { }

    public override ENPCType npcType => ENPCType.BombThrower;

    public void SetBombIdAndLevel(int id, int level)
    {
        bombCardID = id;
        bombCardLevel = level;
    }

    public override List<DisplayActionBase>? OnTurnStartLate(MapGridSlot currentSlot, BattleModel model, int ownerPlayerId)
    {
        if (ownerPlayer == null || ownerPlayer.playerIndex != ownerPlayerId || hasRemoved) return [];
        return model.getEnemyPlayer(ownerPlayerId).ConvertAll<DisplayActionBase>(enemy => new BombThrowerCreateBombDA(
            enemy.currentSlot!.GetCoordinate(), currentSlot.GetCoordinate(), CreateBomb(), ownerPlayerId, enemy.currentDirection, this));
    }

    /// <returns>null if the card has no table row.</returns>
    public BasicBombNPC? CreateBomb()
    {
        if (BaseCardExcelManager.Instance.GetDataByID(bombCardID) is not { } card) return null;
        if (CardLevelExcelManager.Instance.GetDataBy_CardID_Level(bombCardID, bombCardLevel) is not { } numbers) return null;
        var damage = new DamageData(EDamageSourceType.Bomb)
        {
            damageType = EDamageType.NormalDamage, originValue = (int)numbers.param1, casterIndex = ownerPlayer?.playerIndex ?? -1,
        };
        return new BasicBombNPC(damage, card.GetArea(), TurnsOfThrownBombs);
    }
}
